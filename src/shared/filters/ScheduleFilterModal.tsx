/*
 * Lets the worker edit a week of availability, one row for each day. Pressing a row opens a second
 * modal for that day, and removing a row marks the day as not free. Both change only the local
 * week; DONE hands it to onSave, and CLEAR saves a week that is free throughout.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { dayKeys, isAlwaysFree, isNeverFree, wholeDay } from "#/domain/offers/availability";
import type { Availability, DayAvailability, DayKey } from "#/domain/records/filters";
import { strings } from "#/strings/tableA";
import { AvailabilityModal } from "./AvailabilityModal";
import { AvailabilityRow } from "./AvailabilityRow";
import { FilterFrame } from "./FilterFrame";
import type { FilterModalProps } from "./useFilter";

/**
 * Built once and shared, so it must not be changed in place; the component spreads it into a new
 * object.
 */
const everyDay: Availability = Object.fromEntries(dayKeys.map((day) => [day, wholeDay(true)]));

/** On which days of the week, and at what time, the worker is free for gigs. */
export function ScheduleFilterModal({ filter, onSave, onRequestClose }: FilterModalProps) {
  // Days that the stored filter lacks count as free all day, and stored days override that.
  const [availability, setAvailability] = useState({ ...everyDay, ...filter.availability });
  // Null while no day is being edited; otherwise it decides which day's modal is open.
  const [selectedDay, setSelectedDay] = useState<DayKey | null>(null);

  // Replaces one day in the latest week and leaves the others as they are.
  const apply = (day: DayKey, free: DayAvailability) =>
    setAvailability((week) => ({ ...week, [day]: free }));

  function save(week: Availability) {
    // Nobody wants a list without any gig.
    if (isNeverFree(week)) return;
    // A week without limits is stored as undefined, which also makes the schedule chip inactive.
    onSave((latest) => ({ ...latest, availability: isAlwaysFree(week) ? undefined : week }));
  }

  return (
    <>
      <FilterFrame
        title={strings.schedule}
        subtitle={strings.when_are_you_available}
        onRequestClose={onRequestClose}
        onDone={() => save(availability)}
        onClear={() => {
          KelvoAnalytics.track("clearAvailabilityFilter");
          save(everyDay);
        }}
      >
        <View style={styles.rows}>
          {dayKeys.map((day) => (
            <AvailabilityRow
              key={day}
              day={day}
              dayAvailability={availability[day] ?? wholeDay(true)}
              onPress={() => setSelectedDay(day)}
              onRemove={() => apply(day, wholeDay(false))}
            />
          ))}
        </View>
      </FilterFrame>
      {selectedDay ? (
        <AvailabilityModal
          day={selectedDay}
          dayAvailability={availability[selectedDay] ?? wholeDay(true)}
          onClose={() => setSelectedDay(null)}
          onApply={(free) => {
            // Applying changes the week behind this modal but doesn't save it; that still takes
            // DONE.
            apply(selectedDay, free);
            setSelectedDay(null);
          }}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ rows: { marginTop: 10 } });
