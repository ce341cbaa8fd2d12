/*
 * Draws a horizontal row of chips for one list and lets the worker change that list's filter.
 * useFilter supplies the filter and the change function, and chipsOf turns the filter into
 * labelled chips. A press either flips a sort switch at once or opens the modal of that key. What
 * a modal saves goes back through the same change function, so the bar and its modals work on one
 * filter.
 */
import { useEffect, useRef, useState } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { KELVO_FILTER_BAR_HEIGHT } from "#/domain/constants/sizes";
import type { OffersFilter } from "#/domain/records/filters";
import { useRoleNames } from "#/shared/roles/useRoleNames";
import type { FilterType } from "#/state/worker/filters";
import { strings } from "#/strings/tableA";
import { MenuDown } from "#/ui/icons/arrows";
import { Caption } from "#/ui/typography/Typography";
import { type ChipKey, chipsOf } from "./chips";
import { DistanceModal } from "./DistanceModal";
import { MinPayRateModal } from "./MinPayRateModal";
import { RolesFilterModal } from "./RolesFilterModal";
import { ScheduleFilterModal } from "./ScheduleFilterModal";
import { useFilter } from "./useFilter";

type Switch = "sortByRate" | "sortByFavorite";
/**
 * Narrows the key by its prefix, so a new chip whose key starts with "sortBy" would be treated as
 * a switch and get no modal.
 */
const isSwitch = (key: ChipKey): key is Switch => key.startsWith("sortBy");

/**
 * Missing restrictions are sent as null and missing switches as false, so the event has the same
 * keys whatever is set.
 */
function reportFilter(filter: OffersFilter) {
  const { rate, distance, availability, roles, sortByFavorite, sortByRate } = filter;
  KelvoAnalytics.track("saveOfferFilter", {
    view: "OffersFilterBar",
    rate: rate ?? null,
    distance: distance ?? null,
    schedule: availability ?? null,
    role: roles ?? null,
    sortByFavorite: Boolean(sortByFavorite),
    sortByRate: Boolean(sortByRate),
  });
}

/**
 * Has an entry for each chip that isn't a switch. The type of open leaves the switches out, so
 * modals[open] finds a component.
 */
const modals = {
  distance: DistanceModal,
  rate: MinPayRateModal,
  schedule: ScheduleFilterModal,
  role: RolesFilterModal,
};

/** What restricts the list below it, and the ways to change that. */
export function KelvoFilterBar({ type }: { type: FilterType }) {
  // The callback runs with each filter that has been read, not with the local copy that change
  // sets beforehand.
  const { filter, change } = useFilter(type, (stored) => {
    if (type === "offers") reportFilter(stored);
  });
  const nameOf = useRoleNames();
  const [open, setOpen] = useState<Exclude<ChipKey, Switch> | null>(null);
  const row = useRef<ScrollView>(null);

  // Until the filter has been read, an empty one stands in, so the chips show at once, all of them
  // inactive.
  const chips = chipsOf(type, filter ?? {}, nameOf);
  const active = chips.filter(({ isActive }) => isActive).length;
  // The chip has just moved to the front, or CLEAR has gone from there.
  useEffect(() => {
    // With two or more active chips the row stays where the worker scrolled it.
    if (active <= 1) row.current?.scrollTo({ x: 0, animated: true });
  }, [active]);

  function press(key: ChipKey) {
    if (!isSwitch(key)) return setOpen(key);
    // Runs on the latest filter instead of the rendered one, so two quick presses cancel out. A
    // switch that was never set goes from undefined to true.
    change((latest) => ({ ...latest, [key]: !latest[key] }));
  }

  function clear() {
    KelvoAnalytics.track(type === "offers" ? "clearAllOffersFilters" : "clearAllPositionsFilters");
    // Drops every key of the filter, the switches included.
    change(() => ({}));
  }

  function renderModal() {
    // A chip pressed before the filter is read keeps its key in open, and the modal appears once
    // the filter is there. The modals copy the filter into their state when they mount, so they
    // must not mount earlier.
    if (!open || !filter) return null;
    const close = () => setOpen(null);
    const Modal = modals[open];
    return (
      <Modal
        type={type}
        filter={filter}
        onSave={(write) => change(write, close)}
        onRequestClose={close}
      />
    );
  }

  return (
    <View style={styles.bar}>
      <ScrollView
        ref={row}
        horizontal
        scrollsToTop={false}
        // Otherwise an Android turns the page around it.
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {active > 0 ? (
          <Pressable accessibilityRole="button" onPress={clear} style={[styles.chip, styles.clear]}>
            <Caption>{strings.clear}</Caption>
          </Pressable>
        ) : null}
        {chips.map(({ key, label, isActive }) => (
          <Pressable
            key={key}
            role={isSwitch(key) ? "switch" : "button"}
            aria-checked={isSwitch(key) ? isActive : undefined}
            aria-label={label}
            onPress={() => press(key)}
            style={[styles.chip, isActive && styles.active]}
          >
            <Caption color={isActive ? colors.white : colors.basil}>{label}</Caption>
            {isSwitch(key) ? null : <MenuDown tintColor={isActive ? colors.white : undefined} />}
          </Pressable>
        ))}
      </ScrollView>
      {renderModal()}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.white },
  row: {
    alignItems: "center",
    gap: 8,
    minHeight: KELVO_FILTER_BAR_HEIGHT,
    paddingVertical: 12,
    paddingHorizontal: 16,
  },
  chip: {
    flexDirection: "row",
    alignItems: "center",
    gap: 6,
    minHeight: 30,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.basil,
    backgroundColor: colors.white,
  },
  active: { backgroundColor: colors.basil },
  clear: { borderWidth: 0 },
});
