/*
 * Lists the shifts that the user shares with one chat partner, split into a tab for those to come
 * and one for those that are over. The partner's id comes from the route, useReceiverGigsOrShifts
 * turns it into shifts, and the test of each tab filters them against the current time. A press on
 * a row opens that shift, and the header opens the partner's profile or the gig that the worker is
 * clocked in to. The build decides the texts, the event names and the screen that openShift leads
 * to.
 */
import { useEffect, useState } from "react";
import { FlatList, Pressable, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { getFullName } from "#/domain/getFullName";
import type { Shift } from "#/domain/records/shift";
import { at } from "#/domain/time/instant";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { isProApp } from "#/platform/build/client";
import { AvatarPhoto } from "#/shared/people/AvatarPhoto";
import { HeadlineLabel } from "#/shared/people/HeadlineLabel";
import { KelvoModalGigInfo } from "#/shared/shifts/KelvoModalGigInfo";
import { useSharedState, useWorkerState } from "#/state/hooks";
import { ownGigs } from "#/state/worker/gigs/ownGigs";
import { strings as gigStrings } from "#/strings/tableA";
import { strings } from "#/strings/tableB";
import { KelvoTabView } from "#/ui/bars/KelvoTabView";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { EmptyState } from "#/ui/display/EmptyState";
import { useNow } from "#/ui/hooks/useNow";
import { SmallGreenArrow } from "#/ui/icons/arrows";
import { Divider } from "#/ui/typography/Divider";
import { Header2 } from "#/ui/typography/Typography";
import { useReceiverGigsOrShifts } from "./useReceiverGigsOrShifts";

/**
 * Each entry is a route of the tab view and also carries what its page needs: the test for its
 * shifts and the picture and texts for when none pass it. The position in the array is the tab
 * index that select gets.
 */
const tabs = [
  {
    key: "first",
    title: isProApp ? gigStrings.upcoming_gigs : strings.upcoming_shifts,
    event: isProApp ? "upcomingGigsTabSelected" : "upcomingShiftsTabSelected",
    imageKey: "hiringPositionsEmpty",
    header: isProApp ? gigStrings.no_upcoming_gigs : gigStrings.no_upcoming_shifts,
    subtext: isProApp ? gigStrings.any_future_gigs : gigStrings.did_you_know,
    // Only the start counts here and only the end in the other tab, so a shift that is going on is
    // in neither. At 12:00 one from 9:00 to 17:00 fails both: 9:00 is not after 12:00, and 17:00
    // is not before it.
    isShown: ({ startsAt }: Shift, now: Date) => at(startsAt) > at(now),
  },
  {
    key: "second",
    title: isProApp ? gigStrings.past_gigs : strings.past_shifts,
    event: isProApp ? "pastGigsTabSelected" : "pastShiftsTabSelected",
    imageKey: "hiringInterviewsPastEmpty",
    header: gigStrings.no_past_gigs,
    subtext: isProApp ? gigStrings.any_past_gigs : gigStrings.did_you_know,
    isShown: ({ endsAt }: Shift, now: Date) => at(endsAt) < at(now),
  },
] as const;

/** What the user and a partner of a chat have worked together, or will. */
export function ProfileShiftListScene() {
  const { params, goBack } = useScreen("ProfileShiftList");
  const partnerId = params.receiverUserId;
  const shifts = useReceiverGigsOrShifts(partnerId);
  // A time that moves on by the minute lets shifts leave the first tab and enter the second while
  // the scene stays open.
  const now = useNow("minute");
  const [index, setIndex] = useState(0);
  // Runs again if the same scene gets another partner, so the report carries the id that is on
  // view.
  useEffect(
    () => KelvoAnalytics.screen("profileShiftListScene", { profileUserId: partnerId }),
    [partnerId],
  );

  // Handles the changes that the tab view reports. The tab that is open at the start is not
  // tracked as selected, since index starts at 0 without a call of this.
  function select(next: number) {
    setIndex(next);
    KelvoAnalytics.track(tabs[next]?.event ?? "");
  }

  return (
    <View style={styles.scene}>
      <PresentedNavigationBar showBack onPressLeft={goBack} style={{ borderBottomWidth: 0 }} />
      <ProfileDetailHeaderSmall partnerId={partnerId} />
      <KelvoTabView
        routes={tabs}
        index={index}
        onIndexChange={select}
        renderScene={({ isShown, imageKey, header, subtext }) => {
          // Filtering keeps the order that the hook gave, so neither tab sorts again. Both tabs
          // draw on the same array, and a shift changes tabs without being loaded anew.
          const shown = shifts.filter((shift) => isShown(shift, now));
          if (shown.length === 0) return <EmptyState {...{ imageKey, header, subtext }} />;
          return (
            <FlatList
              data={shown}
              keyExtractor={({ id }) => String(id)}
              renderItem={({ item }) => <SharedShift shift={item} />}
              ItemSeparatorComponent={Divider}
            />
          );
        }}
      />
    </View>
  );
}

/**
 * Pressable as a whole row; the arrow is only a sign and has no handler of its own.
 */
const SharedShift = ({ shift }: { shift: Shift }) => (
  <Pressable accessibilityRole="button" onPress={() => openShift(shift)} style={styles.row}>
    <View style={{ flex: 1 }}>
      <KelvoModalGigInfo gig={shift} theme="primary" />
    </View>
    <SmallGreenArrow />
  </Pressable>
);

/**
 * Serves the rows and the header alike. The two builds have different routes with different
 * parameters, but both are opened with isReadOnly set.
 */
function openShift(shift: Shift) {
  const { id: gigId, organizationId, shiftRecurrenceId } = shift;
  if (isProApp) {
    // The offer fields can be null in the record, and "?? undefined" turns that into a parameter
    // that counts as left out.
    navigate("GigDetailFromChat", {
      gigId,
      offerId: shift.acceptedShiftOfferId ?? undefined,
      roleName: shift.roleName ?? undefined,
      rate: shift.acceptedShiftOfferRate ?? undefined,
      isCompleted: at(shift.startsAt) < Date.now(),
      isReadOnly: true,
    });
  } else {
    // The business route also takes the organization, and the recurrence if the shift has one.
    navigate("ShiftDetailFromChat", {
      organizationId,
      gigId,
      shiftRecurrenceId: shiftRecurrenceId ?? undefined,
      isReadOnly: true,
    });
  }
}

/** The gig that the worker is at, wherever it is. A business has none. */
const useCurrentGig = isProApp
  ? () =>
      useWorkerState(ownGigs).find(({ clockedInAt, clockedOutAt }) => clockedInAt && !clockedOutAt)
  : () => undefined;

/** Leads to the gig that goes on now, or else to the partner. */
function ProfileDetailHeaderSmall({ partnerId }: { partnerId: number | string }) {
  // Can be undefined as long as the store has no profile for this id. The header is drawn all the
  // same, without a photo.
  const partner = useSharedState(({ user }) => user.users[partnerId]);
  // Which function this is was settled once, when the module loaded. The hooks inside it are
  // therefore the same in every render, as React requires, although the builds differ. In the pro
  // app it finds the first gig with a clock-in and no clock-out, with whomever it is.
  const current = useCurrentGig();
  // The id may come as a string, while the profile route is given a number.
  const openProfile = () => navigate("KelvoProfile", { userId: Number(partnerId) });
  // The arrow follows the same condition as the press: it shows only if the header leads to a gig.
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => (current ? openShift(current) : openProfile())}
      style={styles.header}
    >
      {partner?.photoUrl ? <AvatarPhoto photoUrl={partner.photoUrl} size={40} /> : null}
      <View style={{ flex: 1, gap: 2 }}>
        <Header2>{getFullName(partner)}</Header2>
        <HeadlineLabel headline={partner?.headline} />
      </View>
      {current ? <SmallGreenArrow /> : null}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  scene: { flex: 1, backgroundColor: colors.white },
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: 15,
    paddingBottom: 12,
  },
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    padding: 15,
    backgroundColor: colors.white,
  },
});
