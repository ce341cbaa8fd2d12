/*
 * Shows three tabs fed by two sources: the open positions, and one list of interviews that the
 * clock splits into upcoming and past. The tab can also be set through the store, where
 * `useLinkedTab` picks up the request and clears it. `useInterviews` is told whether an interview
 * tab is in front and reads the list again when one comes up. An id made once for each mount goes
 * with the screen event and down into the lists.
 */
import { nanoid } from "@reduxjs/toolkit";
import { useEffect, useMemo, useState } from "react";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { workAnalytics } from "#/analytics/workAnalytics";
import { isInterviewOver } from "#/domain/hiring/positions";
import { at } from "#/domain/time/instant";
import { useOnFocus } from "#/navigation/useOnFocus";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { ownUser } from "#/state/own";
import { WorkerActions } from "#/state/worker/actions";
import { owesInterviewReview } from "#/state/worker/hiring";
import { strings } from "#/strings/tableA";
import { KelvoTabView } from "#/ui/bars/KelvoTabView";
import { useFreshList } from "#/ui/hooks/useFreshList";
import { useNow } from "#/ui/hooks/useNow";
import { AddCityModal } from "./lists/AddCityModal";
import { InterviewsView } from "./lists/InterviewsView";
import { OpeningsView } from "./lists/OpeningsView";
import { useOpenings } from "./lists/useOpenings";

/**
 * The order carries meaning: a link names a tab by its position here, and each index above 0
 * counts as an interview tab.
 */
const tabs = [
  { key: "openings", title: strings.openings, event: "openings" },
  { key: "interviews", title: strings.interviews, event: "interviews" },
  { key: "past", title: strings.past, event: "pastInterviews" },
] as const;

/** Full-time jobs: the openings, and the worker's interviews for them. */
export function HiringScene() {
  const [tempId] = useState(() => nanoid());
  const [index, setIndex] = useLinkedTab();
  const openings = useOpenings();
  // `upcoming`, `past` and `owesReview` are taken out, so that the rest, `error` and `reload`, can
  // be spread into either interview list.
  const { upcoming, past, owesReview, ...interviews } = useInterviews(index > 0);
  const hasCity = useWorkerState((state) => Boolean(ownUser(state)?.geo?.point));
  // Lasts only while the scene is mounted. Nothing is stored, so a later mount asks again if the
  // city is still missing.
  const [isCityLeftOut, setIsCityLeftOut] = useState(false);
  useOnFocus(() => KelvoAnalytics.screen("hiringScene", { tempId }));

  return (
    <>
      <KelvoTabView
        numberOfTabs={tabs.length}
        routes={tabs}
        index={index}
        pulsingTab={owesReview ? "past" : undefined}
        onIndexChange={(tab) => {
          setIndex(tab);
          // The event can differ from the key: index 2 has the key `past` but sends
          // `pastInterviewsTabSelected`.
          workAnalytics.onJobsTabPress(`${tabs[tab]?.event}TabSelected`);
        }}
        renderScene={({ key }) => {
          const shown = { ...interviews, tempId };
          switch (key) {
            case "openings":
              return <OpeningsView {...openings} tempId={tempId} />;
            case "interviews":
              return (
                <InterviewsView
                  {...shown}
                  stage="INTERVIEW_UPCOMING"
                  interviews={upcoming}
                  origin={openings.origin}
                />
              );
            case "past":
              return <InterviewsView {...shown} stage="INTERVIEW_PAST" interviews={past} />;
          }
        }}
      />
      <AddCityModal
        visible={!hasCity && !isCityLeftOut && openings.positions !== null}
        onRequestClose={() => setIsCityLeftOut(true)}
      />
    </>
  );
}

/** A link can ask for one of the tabs, also while they are open. */
function useLinkedTab() {
  const dispatch = useAppDispatch();
  const asked = useWorkerState(({ navigation }) => navigation.hiringTab);
  const [index, setIndex] = useState(0);
  useEffect(() => {
    if (asked === null) return;
    // A request that fits no tab leaves the index alone: 2 opens the past interviews, 3 finds no
    // entry.
    if (tabs[Number(asked)]) setIndex(Number(asked));
    // Cleared whether it fitted or not. The effect runs when `asked` changes, so without this a
    // second request for the same tab would go unnoticed.
    dispatch(WorkerActions.setHiringTab(null));
  }, [asked, dispatch]);
  return [index, setIndex] as const;
}

/** The clock decides which of them are over, also while the app stays open. */
function useInterviews(areShown: boolean) {
  const dispatch = useAppDispatch();
  const list = useFreshList(() => dispatch(WorkerActions.findInterviews()));
  // One may have been booked without an answer.
  const renew = () => {
    if (areShown && !list.isFirst) list.reload();
  };
  // Two things lead to a reload: the scene gets the focus, or the worker moves from the openings
  // to an interview tab. Going from tab 1 to tab 2 leaves `areShown` true and reads nothing anew.
  useOnFocus(renew);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each time they come to the front.
  useEffect(renew, [areShown]);
  const all = useWorkerState(({ hiring }) => hiring.interviews);
  const now = useNow("minute");
  const owesReview = useWorkerState(({ hiring }) => owesInterviewReview(hiring, now));
  // The clock is among the dependencies, so an interview moves over to the past without a new
  // read. Both halves are null until the list is known.
  return useMemo(() => {
    // Sorted as a copy, since `sort` works in place and the array belongs to the store. The past
    // is reversed after the split, so the latest comes first: with starts at 9, 11 and 15 and the
    // first two over, upcoming is 15 and past is 11, 9.
    const sorted = all && [...all].sort((one, other) => at(one.startsAt) - at(other.startsAt));
    return {
      error: list.error,
      reload: list.reload,
      owesReview,
      upcoming: sorted?.filter((one) => !isInterviewOver(one, now)) ?? null,
      past: sorted?.filter((one) => isInterviewOver(one, now)).reverse() ?? null,
    };
  }, [all, now, owesReview, list.error, list.reload]);
}
