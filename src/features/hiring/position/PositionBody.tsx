/*
 * Lays out the scrolling details of a job: map and commute, pay, benefits, hours, shifts,
 * description and the contact for the interview. The job, its place and the contact arrive as
 * props, and blocks for a missing place, contact or list of shifts are left out. One commute
 * result serves the map, the label over it and the bar below, so the three agree. Presses on the
 * map or its label open the map, a press on the person opens a profile, and messages are left to
 * the parent.
 */
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { getFullName } from "#/domain/getFullName";
import { getHiringWeeklyHoursText, getLocalizedDay } from "#/domain/hiring/positions";
import type { InterviewContact, Position } from "#/domain/records/hiring";
import type { Location } from "#/domain/records/organization";
import { inZone } from "#/domain/time/inZone";
import { navigate } from "#/navigation/navigation";
import { MoneyRangeLabel } from "#/shared/hiring/MoneyRangeLabel";
import { PositionTips } from "#/shared/hiring/PositionTips";
import { CommuteBar } from "#/shared/places/commute/CommuteBar";
import { LocationMap } from "#/shared/places/commute/LocationMap";
import { openMapInApp } from "#/shared/places/commute/openMapInApp";
import { useCommute } from "#/shared/places/commute/useCommute";
import { accentBar } from "#/shared/shifts/accent";
import { strings } from "#/strings/tableA";
import { SendMessageButton } from "#/ui/buttons/SendMessageButton";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { DetailSection } from "#/ui/lists/DetailSection";
import { BodyText1, BodyText2, Caption } from "#/ui/typography/Typography";

/**
 * Place and contact come apart from the position because the caller may take them from an
 * interview record instead of from the job.
 */
type Props = {
  position: Position;
  location?: Location | null;
  contact?: InterviewContact | null;
  onChat: () => void;
};

/** Everything that the worker reads about a job. */
export function PositionBody({ position, location, contact, onChat }: Props) {
  // Called without a condition, even when there is no location, because React needs the same hooks
  // in the same order on each render.
  const commute = useCommute(location);
  // Shared by the map and its label. Without a location it stops at the `&&` and opens nothing.
  const openMap = () => location && openMapInApp(location, "positionDetailsScene");
  const { compensationTips, expectedHours, positionRequiredShifts } = position;
  return (
    <ScrollView style={{ flex: 1 }}>
      {location ? (
        <>
          <LocationMap commute={commute} onPress={openMap} />
          <Pressable
            accessibilityRole="button"
            onPress={openMap}
            style={[styles.map, !commute.place && styles.centered]}
          >
            <Caption>{commute.place ? strings.expand : strings.open_map_in_app}</Caption>
          </Pressable>
          <CommuteBar location={location} commute={commute} />
        </>
      ) : null}
      <DetailSection
        title={
          position.compensationTimeFrame === "yearly"
            ? strings.annual_salary
            : strings.hourly_salaray
        }
      >
        <View style={{ alignItems: "flex-end" }}>
          <MoneyRangeLabel {...position} />
          {compensationTips ? (
            <PositionTips isApproximate compensationTips={compensationTips} />
          ) : null}
        </View>
      </DetailSection>
      <DetailSection title={strings.benefits} text={benefitsOf(position)} />
      <DetailSection
        title={strings.weekly_hours}
        text={
          getHiringWeeklyHoursText(expectedHours) &&
          `${getHiringWeeklyHoursText(expectedHours)} ${strings.expected_hours_per_week}`
        }
      />
      <DetailSection
        title={strings.seasonal_job}
        text={position.seasonal ? strings.seasonal_job_description : null}
      />
      {positionRequiredShifts?.length ? (
        <DetailSection title={strings.required_shifts}>
          <View style={{ gap: 10 }}>
            {positionRequiredShifts.map(({ id, ...shift }) => (
              <DayAndTimeInfo key={id} {...shift} />
            ))}
          </View>
        </DetailSection>
      ) : null}
      <DetailSection title={strings.description} text={position.description} />
      {contact ? (
        <DetailSection title={strings.interview_contact}>
          <View style={styles.contact}>
            <Pressable
              accessibilityRole="link"
              onPress={() => navigate("KelvoProfile", { userId: contact.id })}
              style={styles.person}
            >
              <AsyncImage source={{ uri: contact.photoUrl }} size={42} />
              <BodyText1 bold style={{ flexShrink: 1 }}>
                {getFullName(contact)}
              </BodyText1>
            </Pressable>
            <SendMessageButton sendMessage={onChat} />
          </View>
        </DetailSection>
      ) : null}
      <BodyText2 style={styles.number}>{`${strings.position} #${position.id}`}</BodyText2>
    </ScrollView>
  );
}

/**
 * Turns the flags into one line of text. An unset flag leaves a falsy entry, which
 * `filter(Boolean)` drops before the join: a free meal and `pto` give two labels with a comma
 * between them, and no flags give an empty string. Either of the two health flags yields the same
 * single label, so setting both doesn't repeat it. As a `const`, this can stand below the
 * component because it is called only during a render, after the module has been evaluated.
 */
const benefitsOf = ({ mealFree, mealDiscount, healthInsurance, health, _401k, pto }: Position) =>
  [
    mealFree && strings.meal_free,
    mealDiscount && strings.meal_discount,
    (healthInsurance || health) && strings.health_insurance_benefit,
    _401k && strings._401k,
    pto && strings.pto,
  ]
    .filter(Boolean)
    .join(", ");

/**
 * Both times are bare clock times without a date. The date is put in front of them when they are
 * written.
 */
type DayAndTimeProps = { day: string; startTime: string; endTime: string };

/**
 * Receives a required shift without its `id`, which the list takes out to use as the key.
 */
function DayAndTimeInfo({ day, startTime, endTime }: DayAndTimeProps) {
  // The fixed day only completes the clock time and is never shown, so which day it is doesn't
  // matter. UTC has no summer time, so no hour of that day is skipped or doubled. The format
  // writes half past five in the afternoon as "5:30pm".
  const write = (clock: string) => inZone(`2024-01-01 ${clock}`, "UTC").format("h:mma");
  return (
    <View style={accentBar("primary")}>
      <BodyText1 dark>{getLocalizedDay(day)}</BodyText1>
      <BodyText2>{`${write(startTime)} - ${write(endTime)}`}</BodyText2>
    </View>
  );
}

/**
 * `map` lays the label over the upper left corner of the content, and it scrolls along with it.
 * `centered` comes later in the style array and therefore wins: `left: undefined` cancels the 10,
 * which lets `alignSelf` move the label to the middle, and `top` goes from 10 to 60.
 */
const styles = StyleSheet.create({
  map: {
    position: "absolute",
    top: 10,
    left: 10,
    minWidth: 80,
    minHeight: 40,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 10,
    backgroundColor: colors.white,
  },
  centered: { top: 60, left: undefined, alignSelf: "center" },
  contact: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 12 },
  person: { flex: 1, flexDirection: "row", alignItems: "center", gap: 12, minWidth: 140 },
  number: {
    padding: 17,
    fontFamily: "BebasNeueBold",
    fontSize: 12,
    color: colors.chalkboard,
    opacity: 0.7,
    textAlign: "right",
  },
});
