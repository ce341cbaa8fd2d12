import moment from "moment-timezone/builds/moment-timezone-with-data-1970-2030";
import { deviceTimeZone } from "#/platform/device/timeZone";
import { strings } from "#/strings/tableB";
import { at, type Instant, isoDay, MINUTE } from "./instant";

moment.defineLocale("es", {
  months:
    "enero febrero marzo abril mayo junio julio agosto septiembre octubre noviembre diciembre".split(
      " ",
    ),
  monthsShort: "ene feb mar abr may jun jul ago sep oct nov dic".split(" "),
  weekdays: "domingo lunes martes miércoles jueves viernes sábado".split(" "),
  weekdaysShort: "dom lun mar mié jue vie sáb".split(" "),
  relativeTime: {
    future: "en %s",
    past: "hace %s",
    s: "unos segundos",
    ss: "%d segundos",
    m: "un minuto",
    mm: "%d minutos",
    h: "una hora",
    hh: "%d horas",
    d: "un día",
    dd: "%d días",
    M: "un mes",
    MM: "%d meses",
    y: "un año",
    yy: "%d años",
  },
});
// Defining a locale also makes it the one that is used.
moment.locale(strings.getLanguage());

/**
 * The calendar and the clock at this moment in a zone, or else in the phone's own. A day without a
 * time is that day everywhere.
 */
export function inZone(time: Instant, zone?: string | null) {
  return moment.tz(typeof time === "string" ? isoDay(time) : time, zone || deviceTimeZone());
}

/**
 * The day of this moment, as "2024-03-04". Formatting takes thirty times as long, which is felt where a
 * calendar files hundreds of shifts.
 */
export function dayInZone(time: Instant | null | undefined, zone?: string | null): string {
  const instant = at(time);
  if (Number.isNaN(instant)) return "";
  const offset = moment.tz.zone(zone || deviceTimeZone())?.utcOffset(instant) ?? 0;
  return new Date(instant - offset * MINUTE).toISOString().slice(0, 10);
}

/** The phone's language may have changed since a text was written. */
const LANGUAGES = ["en", "es"];

/** The first day of a month that was written as "Mar 2021", in either language. */
export function readMonth(text: string) {
  const months = LANGUAGES.map((language) => moment.utc(text, "MMM YYYY", language, true));
  return months.find((month) => month.isValid()) ?? moment.invalid();
}

/** As forms hold a day, and as the servers write one. */
const DAYS = ["MMMM D, YYYY", "MMM D, YYYY", "MM/DD/YYYY"];

/** Midnight on the phone's clock of a day that was written as "March 5, 1990", or null. */
export function readDay(text: string): Date | null {
  const days = LANGUAGES.map((language) => moment.tz(text, DAYS, language, true, deviceTimeZone()));
  return days.find((day) => day.isValid())?.toDate() ?? null;
}
