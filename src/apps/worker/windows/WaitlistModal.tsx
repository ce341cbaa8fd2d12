/*
 * Tells a Pro that a gig has gone to someone else and offers a place on its waitlist. The push
 * supplies both the shift id that is dispatched and the day, hours, rate, role and place drawn in
 * the card. Joining runs through useAct, whose busy state shows on the button, while the other
 * ways out go straight to onRequestClose.
 */
import { StyleSheet, Text, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { formatTime } from "#/domain/time/format";
import type { PushData } from "#/platform/pushes/types";
import { RestaurantPhoto } from "#/shared/places/RestaurantPhoto";
import { useRoleNames } from "#/shared/roles/useRoleNames";
import { useAppDispatch } from "#/state/hooks";
import { WorkerActions } from "#/state/worker/actions";
import { strings } from "#/strings/tableA";
import { CloseButton } from "#/ui/buttons/CloseButton";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { DialogCard } from "#/ui/dialogs/DialogCard";
import { MoneyLabel } from "#/ui/display/MoneyLabel";
import { useAct } from "#/ui/hooks/useAct";
import { LocationPinIcon } from "#/ui/icons/places";
import { BodyText1, BodyText2, Header2 } from "#/ui/typography/Typography";
import { Window } from "#/ui/windows/Window";

type Props = {
  /** The push that offered the gig. */
  offer: PushData;
  onRequestClose: () => void;
};

/** For a gig that another Pro took first: they may still cancel. */
export function WaitlistModal({ offer, onRequestClose }: Props) {
  const dispatch = useAppDispatch();
  // Converted once, so the action and the analytics event carry the same number: "4812" becomes
  // 4812.
  const shiftId = Number(offer.shiftId);
  // The first callback only dispatches; closing and tracking belong to the second. Declining or
  // dismissing the window runs neither, so it leaves no waitlist event.
  const joining = useAct(
    () => dispatch(WorkerActions.addToWaitlist(shiftId)),
    () => {
      // shiftId is held by the closure, so the event below doesn't need the window to stay open.
      onRequestClose();
      KelvoAnalytics.track("waitlist", { action: "add", shiftId });
    },
  );
  return (
    <Window visible onRequestClose={onRequestClose}>
      <DialogCard name={strings.oops_you_just_missed_it} padding={20}>
        <Header2 role="heading" style={styles.title}>
          {strings.oops_you_just_missed_it}
        </Header2>
        <BodyText2>{strings.another_pro_has_accepted}</BodyText2>
        <Offer {...offer} />
        <BodyText1 style={styles.question}>{strings.would_you_like_to_join}</BodyText1>
        <View style={styles.buttons}>
          <KelvoButton isLoading={joining.isBusy} onPress={() => joining.run()} labelSize={14}>
            {strings.add_me_to_waitlist}
          </KelvoButton>
          <KelvoButton type="bordered" onPress={onRequestClose} labelSize={14}>
            {strings.no_thanks}
          </KelvoButton>
        </View>
        <CloseButton onPress={onRequestClose} />
      </DialogCard>
    </Window>
  );
}

function Offer({ startsAt, endsAt, timezone, offerRate, role, locationName }: PushData) {
  // The hook gives a lookup function, which takes a number. Without a name for the role the
  // heading is left out and the location stands alone.
  const roleName = useRoleNames()(Number(role));
  // The day comes from the start alone. A gig from 10:00 PM on January 20 to 2:00 AM reads
  // WEDNESDAY, JANUARY 20, with no second date. An absent or empty rate draws no label.
  return (
    <View style={styles.offer}>
      <Text style={styles.day}>
        {formatTime(startsAt, timezone, { format: "dddd, MMMM D" }).toUpperCase()}
      </Text>
      <View style={styles.terms}>
        <View style={styles.row}>
          <Clock time={startsAt} zone={timezone} />
          <Text style={styles.figure}> - </Text>
          <Clock time={endsAt} zone={timezone} />
        </View>
        {offerRate ? <MoneyLabel rate={Number(offerRate)} unit="/HR" /> : null}
      </View>
      <View style={styles.place}>
        <RestaurantPhoto type="small" />
        <View style={styles.names}>
          {roleName ? <Header2>{roleName}</Header2> : null}
          <View style={styles.location}>
            <LocationPinIcon tintColor={colors.steel} />
            <BodyText2 numberOfLines={2} style={{ flex: 1 }}>
              {locationName}
            </BodyText2>
          </View>
        </View>
      </View>
    </View>
  );
}

/** "10:00 PM", with a small unit. */
function Clock({ time, zone }: { time?: string; zone?: string }) {
  // Both parts format the same instant in the same zone, so 22:00 there gives "10:00" and "PM",
  // which can then differ in size.
  const write = (format: string) => formatTime(time, zone, { format });
  // A fragment adds no view of its own, so both texts become direct children of the caller's row
  // and lie side by side.
  return (
    <>
      <Text style={styles.figure}>{write("h:mm")}</Text>
      <Text style={styles.unit}>{write("A")}</Text>
    </>
  );
}

/**
 * The terms row wraps, so the rate moves below the hours when both don't fit. In the place row,
 * names takes the width that the photo leaves, which bounds the two lines of the location.
 */
const styles = StyleSheet.create({
  title: { marginTop: 10, marginBottom: 6, fontSize: 20, color: colors.basil, textAlign: "center" },
  offer: {
    alignSelf: "stretch",
    marginTop: 18,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.separator,
  },
  day: {
    paddingTop: 12,
    paddingHorizontal: 12,
    fontFamily: "ProximaNova-Semibold",
    fontSize: 12,
    color: colors.chalkboard,
  },
  row: { flexDirection: "row" },
  terms: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "space-between",
    padding: 12,
    paddingTop: 6,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  figure: { fontFamily: "BebasNeueRegular", fontSize: 28, color: colors.chalkboard },
  unit: {
    marginLeft: 2,
    fontFamily: "ProximaNova-Semibold",
    fontSize: 10,
    color: colors.chalkboard,
  },
  place: { flexDirection: "row", alignItems: "center", gap: 12, padding: 12 },
  names: { flex: 1, gap: 4 },
  location: { flexDirection: "row", alignItems: "center", gap: 6 },
  question: { marginVertical: 18, textAlign: "center" },
  buttons: { alignSelf: "stretch", gap: 10 },
});
