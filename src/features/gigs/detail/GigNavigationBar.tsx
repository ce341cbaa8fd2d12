import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { GIG_DETAILS_NAV_BAR_HEIGHT } from "#/domain/constants/sizes";
import type { Location } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import { canUnaccept } from "#/domain/shifts/actions";
import { isToday, isTomorrow } from "#/domain/shifts/days";
import { getDaysOrHours } from "#/domain/shifts/status";
import { getDayAndTimes } from "#/domain/shifts/texts";
import { at } from "#/domain/time/instant";
import { useScreen } from "#/navigation/useScreen";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { SlideView } from "#/ui/display/SlideView";
import { useNow } from "#/ui/hooks/useNow";
import { BackArrow } from "#/ui/icons/arrows";
import { GigAcceptedCheckIcon } from "#/ui/icons/marks";
import { Tag } from "#/ui/lists/Tag";

type Props = { gig?: Shift; location?: Location; roleName?: string };

/** Which gig it is, and how far away. */
export function GigNavigationBar({ gig, location, roleName }: Props) {
  const { goBack } = useScreen("GigDetail");
  return (
    <>
      <View style={styles.bar}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={strings.back}
          onPress={goBack}
          style={styles.back}
        >
          <BackArrow color={colors.chalkboard} />
        </Pressable>
        {gig ? (
          <>
            <View style={{ flex: 1 }}>
              <Text role="heading" numberOfLines={1} style={styles.title}>
                {roleName}
              </Text>
              <Text numberOfLines={2} style={styles.times}>
                {getDayAndTimes(gig, location)}
              </Text>
            </View>
            <StartTag gig={gig} location={location} />
          </>
        ) : null}
      </View>
      {gig ? <GigAcceptedToastView gig={gig} /> : null}
    </>
  );
}

function StartTag({ gig, location }: { gig: Shift; location?: Location }) {
  const now = useNow("minute");
  if (isToday(gig, location, now)) return <Tag mango copy={strings.today} />;
  if (isTomorrow(gig, location, now)) return <Tag mango copy={strings.tomorrow} />;
  if (at(gig.startsAt) <= at(now)) return null;
  return (
    <View style={{ width: 45 }}>
      <Tag mango copy={`${strings.in} ${getDaysOrHours(gig, now)}`} />
    </View>
  );
}

const BANNER_HEIGHT = 31;

function GigAcceptedToastView({ gig }: { gig: Shift }) {
  const userId = useWorkerState(({ me }) => me.id);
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
  bar: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    height: GIG_DETAILS_NAV_BAR_HEIGHT,
    paddingRight: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.porcelain,
  },
  back: {
    width: 44,
    alignSelf: "stretch",
    alignItems: "center",
    justifyContent: "center",
  },
  title: {
    fontFamily: "ProximaNova-Semibold",
    fontSize: 16,
    color: colors.chalkboard,
  },
  times: {
    fontFamily: "ProximaNova-Regular",
    fontSize: 12,
    lineHeight: 14,
    color: colors.steel,
  },
  banner: {
    flexDirection: "row",
    height: BANNER_HEIGHT,
    alignItems: "center",
    justifyContent: "center",
    gap: 8,
    backgroundColor: colors.basil,
  },
  accepted: { fontFamily: "ProximaNova-Bold", fontSize: 12, color: colors.white },
});
