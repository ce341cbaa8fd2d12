/*
 * Turns a shift's status, times and ties to its Pro into a strip with a text, colors and an icon
 * tile or a timer. `lookOf` picks the look by status and leaves held shifts to `lookOfHeld`;
 * `ProStatusBar` then fills in defaults and draws it. The fill behind the text goes by the clock
 * alone and shows between clock-in and clock-out. `Progress` and `Timer` work out their values
 * from the `now` that `useByClock` hands them.
 */
import type { ComponentType } from "react";
import { StyleSheet, View } from "react-native";
import type { SvgProps } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { SHIFT_EXCLUSIVITY_TYPE } from "#/domain/constants/shifts";
import type { Shift } from "#/domain/records/shift";
import { getShiftDurationString, getShiftProgressPercentage } from "#/domain/shifts/duration";
import { strings } from "#/strings/tableB";
import { useByClock } from "#/ui/hooks/useNow";
import {
  FavoritedProIcon,
  FindingProIcon,
  MatchedWithProIcon,
  ReturningProIcon,
  TimerCompletedIcon,
  TimerInProgressIcon,
} from "#/ui/icons/status";
import { BodyText2, Caption } from "#/ui/typography/Typography";

type Props = Pick<
  Shift,
  | "status"
  | "exclusivityType"
  | "isProFavorited"
  | "isProReturning"
  | "clockedInAt"
  | "clockedOutAt"
  | "adjustedStartTime"
  | "adjustedEndTime"
  | "endsAt"
>;

/**
 * What a look leaves out falls back to the defaults in `ProStatusBar`. In `worked`, null has a
 * meaning of its own: it rules the timer out.
 */
type Look = {
  text?: string;
  color?: string;
  ground?: string;
  tile?: string;
  Icon?: ComponentType<SvgProps>;
  /** What the timer counts. Without an end it counts on. */
  worked?: { start: string; end?: string | null } | null;
};

/** One line that tells where a shift stands with its Pro. */
export function ProStatusBar(shift: Props) {
  const { text, color = colors.chalkboard, ground = colors.porcelain, ...look } = lookOf(shift);
  const { tile, Icon, worked } = look;
  const { clockedInAt, clockedOutAt, adjustedStartTime, endsAt } = shift;
  // Either time is enough. From then on the tile is gone, and the side padding of the text grows
  // from 10 to 15.
  const hasStarted = Boolean(clockedInAt || adjustedStartTime);
  const hasTile = Icon && !hasStarted;
  return (
    <View style={[styles.strip, { backgroundColor: ground }]}>
      {clockedInAt && !clockedOutAt ? <Progress start={clockedInAt} end={endsAt} /> : null}
      {hasTile ? (
        <View style={[styles.tile, { backgroundColor: tile }]}>
          <Icon />
        </View>
      ) : null}
      <View style={[styles.texts, { paddingHorizontal: hasTile ? 10 : 15 }]}>
        <Caption color={color} style={{ flexShrink: 1 }}>
          {text}
        </Caption>
        {hasStarted && worked !== null ? (
          <Timer worked={worked} color={color} isOver={Boolean(clockedOutAt)} />
        ) : null}
      </View>
    </View>
  );
}

/**
 * A status that isn't named here gets an empty look: a strip in the default colors without a text.
 */
export function lookOf(shift: Props): Look {
  switch (shift.status) {
    case "OPEN":
      return { text: searchOf(shift), tile: colors.smoke, Icon: FindingProIcon };
    case "FILLED":
    case "IN REVIEW":
      return lookOfHeld(shift);
    case "PROCESSED":
      // `ground` must follow the spread to replace the mint of `complete`.
      return { ...complete, ground: "#D6F2E0", worked: spanOf(shift) };
    case "CANCELED":
      // Null keeps the timer away even if the Pro had clocked in before the shift was canceled.
      return { text: "SHIFT CANCELED", worked: null };
    default:
      return {};
  }
}

function searchOf({ exclusivityType }: Props) {
  if (exclusivityType === SHIFT_EXCLUSIVITY_TYPE.MY_FAVORITES_ONLY)
    return strings.finding_favorites;
  return exclusivityType === SHIFT_EXCLUSIVITY_TYPE.MY_FAVORITES_AND_PAST_PROS_ONLY
    ? strings.finding_past_pros
    : strings.finding_pros;
}

const complete = { text: "SHIFT COMPLETE", color: colors.basil, ground: colors.mint };

/**
 * The order of the checks matters. A running shift comes first, because with both adjusted times
 * set `spanOf` would make it look complete.
 */
function lookOfHeld(shift: Props): Look {
  const { clockedInAt, clockedOutAt, isProFavorited, isProReturning } = shift;
  if (clockedInAt && !clockedOutAt) {
    const worked = { start: clockedInAt };
    return { text: "SHIFT IN PROGRESS", color: colors.mango, ground: colors.flan, worked };
  }
  const worked = spanOf(shift);
  if (worked) return { ...complete, worked };
  // Who is both a favorite and returning is shown as a favorite.
  if (isProFavorited) {
    return { text: strings.matched_with_favorite, tile: colors.spritz, Icon: FavoritedProIcon };
  }
  if (isProReturning) {
    return { text: strings.matched_with_returning, tile: colors.lavender, Icon: ReturningProIcon };
  }
  return { text: strings.matched_with_pro, tile: colors.mint, Icon: MatchedWithProIcon };
}

/** The adjusted times count, or else those of the clock. */
function spanOf({ adjustedStartTime, adjustedEndTime, clockedInAt, clockedOutAt }: Props) {
  // The two sources are not mixed. With an adjusted start of 9:00 but no adjusted end, a clock-in
  // at 9:05 and a clock-out at 17:00 give 9:05 to 17:00.
  if (adjustedStartTime && adjustedEndTime)
    return { start: adjustedStartTime, end: adjustedEndTime };
  return clockedInAt && clockedOutAt ? { start: clockedInAt, end: clockedOutAt } : null;
}

/** Fills the strip as the shift goes on. */
function Progress({ start, end }: { start: string; end: string }) {
  const width = useByClock((now) => {
    // A width can't be negative, so -12.4 becomes "0%", while 33.6 becomes "34%". There is no
    // upper bound here: the strip hides what would reach past its edge.
    const percentage = getShiftProgressPercentage(start, end, now);
    return `${Math.max(0, Math.round(percentage))}%`;
  });
  return <View style={[styles.progress, { width: width as `${number}%` }]} />;
}

type TimerProps = { worked: Look["worked"]; color: string; isOver: boolean };

function Timer({ worked, color, isOver }: TimerProps) {
  const time = useByClock((now) =>
    worked ? getShiftDurationString(worked.start, worked.end, now) : null,
  );
  // An empty duration takes the icon away as well.
  if (time === "") return null;
  return (
    <View style={styles.timer}>
      {isOver ? <TimerCompletedIcon /> : <TimerInProgressIcon />}
      <BodyText2 bold style={{ color }}>
        {time}
      </BodyText2>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: "row", minHeight: 40, overflow: "hidden" },
  progress: {
    position: "absolute",
    top: 0,
    bottom: 0,
    left: 0,
    backgroundColor: "#FFE0B2",
    opacity: 0.85,
  },
  tile: { width: 40, alignItems: "center", justifyContent: "center" },
  texts: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: 14,
    paddingVertical: 10,
  },
  timer: { flexDirection: "row", alignItems: "center", gap: 6 },
});
