/*
 * Turns a filter into the chips of the filter bar, each with a key, a label and whether it is
 * active. An active chip shows its value, such as the minimum pay or the free days, and an
 * inactive one its plain name. Nothing is stored here, so the chips follow from the arguments and
 * the current language.
 */
import { dayKeys } from "#/domain/offers/availability";
import type { Availability, DayKey, OffersFilter } from "#/domain/records/filters";
import type { FilterType } from "#/state/worker/filters";
import { strings } from "#/strings/tableA";

export type ChipKey = "rate" | "schedule" | "distance" | "sortByRate" | "role" | "sortByFavorite";

type Chip = { key: ChipKey; label: string; isActive: boolean };

/**
 * Days that share a first letter get longer forms, so TU and TH can be told apart.
 */
const letters = { sun: "SUN", mon: "M", tue: "TU", wed: "W", thu: "TH", fri: "F", sat: "SAT" };
const nameOfDay = (day: DayKey) =>
  strings.getLanguage() === "es" ? strings[day].toUpperCase() : letters[day];

const namesOfDays = (week: Availability) =>
  dayKeys
    .filter((day) => !week[day]?.notAvailableSelected)
    .map(nameOfDay)
    .join(" ");

/**
 * Shows at most two names and then "...". Roles whose name is empty are left out and don't count
 * towards the two.
 */
function namesOfRoles(roles: string, nameOf: (role: number) => string) {
  const names = roles.split(",").flatMap((role) => nameOf(Number(role)).toUpperCase() || []);
  return `${names.slice(0, 2).join(", ")}${names.length > 2 ? "..." : ""}`;
}

/** What restricts the list stands first. */
export function chipsOf(
  type: FilterType,
  filter: OffersFilter,
  nameOf: (role: number) => string,
): Chip[] {
  const { distance, rate, availability, roles, sortByRate, sortByFavorite } = filter;
  // An active text that is empty, false or undefined makes the chip inactive. That is why a role
  // filter whose names are all empty falls back to the general label: it still restricts the list.
  const chip = (key: ChipKey, inactive: string, active?: string | false): Chip => ({
    key,
    label: active || inactive,
    isActive: Boolean(active),
  });
  const distanceChip = chip(
    "distance",
    strings.distance.toUpperCase(),
    distance && `${distance.maxDistanceString.toUpperCase()} MAX`,
  );
  // This list offers distance only, whatever else the filter holds.
  if (type === "positions") return [distanceChip];
  const chips = [
    chip("rate", strings.pay_rate, rate ? `$${rate / 100}/HR MIN` : undefined),
    chip("schedule", strings.schedule.toUpperCase(), availability && namesOfDays(availability)),
    distanceChip,
    chip("sortByRate", strings.sort_by_rate, sortByRate && strings.sort_by_rate),
    chip("role", strings.roles, roles && (namesOfRoles(roles, nameOf) || strings.roles)),
    chip("sortByFavorite", strings.only_favorites, sortByFavorite && strings.only_favorites),
  ];
  // Filtering twice keeps the order within both groups, so only a change of state moves a chip.
  return [
    ...chips.filter(({ isActive }) => isActive),
    ...chips.filter(({ isActive }) => !isActive),
  ];
}
