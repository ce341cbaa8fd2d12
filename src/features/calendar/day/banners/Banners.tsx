/*
 * Stacks the book button and the notices over the bottom of the calendar and reports their joint
 * height through onHeight whenever the layout changes. The button, the verification notice and the
 * shift codes each wait for a condition of their own, while the sunset notice is drawn regardless.
 * The container itself takes no touches, so the list stays usable where none of its children lies.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import Svg, { Defs, LinearGradient, Rect, Stop } from "react-native-svg";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { isToVerify } from "#/domain/money/isUnverified";
import type { Day } from "#/domain/time/calendar";
import { navigate } from "#/navigation/navigation";
import { device } from "#/platform/device/device";
import { useBusinessState } from "#/state/hooks";
import { ownOrganization } from "#/state/own";
import { InstructionToastView } from "#/ui/notices/InstructionToastView";
import { BookButton } from "./BookButton";
import { GigsSunsettingCTA } from "./GigsSunsettingCTA";
import { ShiftCodesCTA } from "./ShiftCodesCTA";
import { useCodeDays } from "./useCodeDays";

type Props = {
  today: Day;
  onBook: () => void;
  /** Told how much of the list they cover. */
  onHeight: (height: number) => void;
};

/** What lies over the foot of the calendar. */
export function Banners({ today, onBook, onHeight }: Props) {
  // A missing organization counts as false, so the button stays away until there is one that has
  // opted in.
  const canBook = useBusinessState((state) => Boolean(ownOrganization(state)?.optInShifts));
  const codeDays = useCodeDays();
  // One method still to be verified is enough; with no methods at all this is false.
  const isBankAccountNew = useBusinessState(({ methodEntities }) =>
    Object.values(methodEntities.methods).some(isToVerify),
  );
  // Kept in this component alone: when the calendar is mounted anew the notice returns, as long as
  // a method is still to be verified.
  const [isToastClosed, setIsToastClosed] = useState(false);

  // Leaves the notice standing. It goes by its close button, or once no method is left to verify.
  function verify() {
    KelvoAnalytics.track("completeACHVerification", { view: "calendar" });
    navigate("Payments");
  }

  // Fade comes first so that it is painted beneath the button and the notices. Being absolutely
  // placed, it adds nothing to the height measured here.
  return (
    <View
      pointerEvents="box-none"
      style={styles.foot}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    >
      <Fade />
      {canBook ? <BookButton onPress={onBook} /> : null}
      <ScrollView bounces={false} style={styles.notices}>
        {isBankAccountNew && !isToastClosed ? (
          <InstructionToastView
            text="You have to complete micro payment verification to use ACH payment method"
            buttonText="Verify"
            onPress={verify}
            onClose={() => setIsToastClosed(true)}
          />
        ) : null}
        {codeDays.length > 0 ? <ShiftCodesCTA today={today} days={codeDays} /> : null}
        <GigsSunsettingCTA />
      </ScrollView>
    </View>
  );
}

/** The list fades out beneath them. */
const Fade = () => (
  <View pointerEvents="none" style={StyleSheet.absoluteFill}>
    <Svg width="100%" height="100%">
      <Defs>
        <LinearGradient id="fade" x2="0" y2="1">
          <Stop stopColor={colors.white} stopOpacity={0} />
          <Stop offset="1" stopColor={colors.white} stopOpacity={0.5} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill="url(#fade)" />
    </Svg>
  </View>
);

const styles = StyleSheet.create({
  foot: { position: "absolute", right: 0, bottom: 0, left: 0 },
  // With large letters they would cover the whole calendar.
  notices: { flexGrow: 0, maxHeight: 0.4 * device.window.height },
});
