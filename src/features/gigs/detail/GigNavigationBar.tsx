/*
 * Draws the top of the gig screen: role, day and times, a tag for how soon the gig starts, and a
 * banner while the worker can still give the gig up. Tag and banner need a gig that is loaded and
 * not cancelled, and both follow the clock by the minute, so they change while the screen stays
 * open.
 */
import { PixelRatio, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { Location } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import { canUnaccept } from "#/domain/shifts/actions";
import { isToday, isTomorrow } from "#/domain/shifts/days";
import { getDaysOrHours } from "#/domain/shifts/status";
import { getDayAndTimes } from "#/domain/shifts/texts";
import { isCanceled } from "#/domain/shifts/traits";
import { at } from "#/domain/time/instant";
import { useScreen } from "#/navigation/useScreen";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { DetailNavigationBar, inBar } from "#/ui/bars/DetailNavigationBar";
import { SlideView } from "#/ui/display/SlideView";
import { useByClock, useNow } from "#/ui/hooks/useNow";
import { GigAcceptedCheckIcon } from "#/ui/icons/marks";
import { Tag } from "#/ui/lists/Tag";

type Props = { gig?: Shift; location?: Location; roleName?: string };

/** Which gig it is, and how far away. */
export function GigNavigationBar({ gig, location, roleName }: Props) {
  const { goBack } = useScreen("GigDetail");
  // The comparison with undefined also narrows the type: where isOn holds, TypeScript knows that
  // gig is a Shift.
  const isOn = gig !== undefined && !isCanceled(gig);
  const times = useByClock(() => (gig ? getDayAndTimes(gig, location) : null));
  return (
    <>
      <DetailNavigationBar title={gig && roleName} subtitle={times ?? undefined} onBack={goBack}>
        {isOn ? <StartTag gig={gig} location={location} /> : null}
      </DetailNavigationBar>
      {isOn ? <GigAcceptedToastView gig={gig} /> : null}
    </>
  );
}

function StartTag({ gig, location }: { gig: Shift; location?: Location }) {
  const now = useNow("minute");
  // Today is asked before the start time, so a gig that began earlier today still carries its tag.
  if (isToday(gig, location, now)) return <Tag mango {...inBar} copy={strings.today} />;
  if (isTomorrow(gig, location, now)) return <Tag mango {...inBar} copy={strings.tomorrow} />;
  // Only gigs of neither today nor tomorrow get this far. One that has already started gets no
  // tag, since there is no time left to count.
  if (at(gig.startsAt) <= at(now)) return null;
  // The box grows with the text but stops at the bar's own limit: 45 wide at font scale 1 and 54
  // at 1.2, if the limit allows that much.
  return (
    <View style={{ width: 45 * Math.min(PixelRatio.getFontScale(), inBar.maxFontSizeMultiplier) }}>
      <Tag mango {...inBar} copy={`${strings.in} ${getDaysOrHours(gig, now)}`} />
    </View>
  );
}

/**
 * Serves both as the banner's least height and as the startY of its slide, so the two change
 * together. The row can still grow taller when its text wraps.
 */
const BANNER_HEIGHT = 31;

function GigAcceptedToastView({ gig }: { gig: Shift }) {
  const userId = useWorkerState(({ me }) => me.id);
  // As an argument of the condition, useNow still runs on each render before the early return, as
  // a hook must.
  if (!canUnaccept(gig, userId, useNow("minute"))) return null;
  return (
    <View style={{ overflow: "hidden" }}>
      <SlideView startY={BANNER_HEIGHT} style={styles.banner}>
        <GigAcceptedCheckIcon />
        <Text style={styles.accepted}>{strings.you_have_accepted_this_gig.toUpperCase()}</Text>
      </SlideView>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    minHeight: BANNER_HEIGHT,
    paddingHorizontal: 10,
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    backgroundColor: colors.basil,
  },
  accepted: { flexShrink: 1, fontFamily: "ProximaNova-Bold", fontSize: 12, color: colors.white },
});
