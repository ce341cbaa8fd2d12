/*
 * Puts the worker's gigs into three tabs, with the bars for offers and for clocking below them. A
 * single call of useOwnGigs feeds both the upcoming and the past list as well as the clock bars,
 * so they agree with each other, while the offers view is handed nothing. The chosen tab is the
 * only state kept here. Selecting a tab also reports it and asks for new data, whereas the buttons
 * of the empty lists just move to the offers.
 */
import { type PropsWithChildren, useCallback, useEffect, useState } from "react";
import { PixelRatio, ScrollView, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { workAnalytics } from "#/analytics/workAnalytics";
import type { Shift } from "#/domain/records/shift";
import { canClockIn, canClockOut } from "#/domain/shifts/actions";
import { useOnFocus } from "#/navigation/useOnFocus";
import { strings } from "#/strings/tableA";
import { KelvoTabView } from "#/ui/bars/KelvoTabView";
import { useByClock } from "#/ui/hooks/useNow";
import { ClockBars } from "../clock/ClockBars";
import { GigCards } from "../clock/GigCards";
import { OffersToast } from "../notices/OffersToast";
import { GigList } from "./GigList";
import { OffersView } from "./offers/OffersView";
import { useLinkedFilter } from "./offers/useLinkedFilter";
import { PastGig } from "./past/PastGig";
import { UpcomingGig } from "./upcoming/UpcomingGig";
import { useOwnGigs } from "./useOwnGigs";

/**
 * The order counts: viewOffers and the toast take index 0 for the offers, and the check for an
 * empty tab lists its gigs in the same order. The title is for the tab itself, and the name goes
 * into the reports.
 */
const tabs = [
  { key: "offers", title: strings.offers, name: strings.offers },
  { key: "upcomingGigs", title: strings.upcoming, name: strings.upcoming_gigs },
  { key: "pastGigs", title: strings.past, name: strings.past_gigs },
] as const;

/** Reports name a tab without capitals and accents. */
const plain = (name: string) => name.normalize("NFD").replace(/\p{M}/gu, "").toLowerCase();

/**
 * Kept outside the component so that FlatList gets the same function on each render.
 */
const renderUpcoming = ({ item }: { item: Shift }) => <UpcomingGig gig={item} />;
const renderPast = ({ item }: { item: Shift }) => <PastGig gig={item} />;

/** With large text the bars below the lists could cover all of a small phone, and each other. */
const Bars = ({ children }: PropsWithChildren) =>
  PixelRatio.getFontScale() > 1 ? (
    <ScrollView style={{ flexGrow: 0, maxHeight: "75%" }}>{children}</ScrollView>
  ) : (
    children
  );

/** The worker's gigs: those they could take, those ahead of them and those behind them. */
export function GigsQVScene() {
  const [index, setIndex] = useState(0);
  const { upcoming, past, ...gigs } = useOwnGigs();
  // Stays the same function between renders, as it is handed to useLinkedFilter and to both lists.
  const viewOffers = useCallback(() => setIndex(0), []);
  useOnFocus(() => KelvoAnalytics.screen("gigsScene"));
  useLinkedFilter(viewOffers);

  // On a small phone the bars for these gigs leave room for little else.
  const isWorkDay = useByClock((now) =>
    upcoming.some((gig) => canClockIn(gig, now) || canClockOut(gig)),
  );

  const { name: shown } = tabs[index] ?? tabs[0];
  // The null holds the place of the offers, whose number isn't known here: its length comes out
  // undefined and never equals 0. On tab 1 the result is true once loading is complete and
  // upcoming has no gigs.
  const isEmpty = gigs.isComplete && [null, upcoming, past][index]?.length === 0;
  // Runs again only when one of its two values changes, so an empty tab is reported once when it
  // shows, and moving from one empty tab to another reports the second as well.
  useEffect(() => {
    if (isEmpty) workAnalytics.onEmptyViewDisplay(plain(shown));
  }, [isEmpty, shown]);

  function select(tab: number) {
    setIndex(tab);
    const { key, name } = tabs[tab] ?? tabs[0];
    // A name such as "Próximos" would arrive as "proximos": NFD splits the accent from its letter,
    // and the pattern then removes it.
    KelvoAnalytics.track(`${key}TabSelected`, { sortBy: plain(name) });
    // The past tab asks for the same refreshAll as pulling its list down. The other two, the
    // offers included, make do with reload.
    if (key === "pastGigs") gigs.refreshAll();
    else gigs.reload();
  }

  // The bars stay below whichever tab is open, but the toast checks equipment only beside the
  // offers, and not while a gig can be clocked in or out.
  return (
    <View style={{ flex: 1 }}>
      <KelvoTabView
        numberOfTabs={tabs.length}
        routes={tabs}
        index={index}
        onIndexChange={select}
        renderScene={({ key }) => {
          switch (key) {
            case "offers":
              return <OffersView />;
            case "upcomingGigs":
              return (
                <GigList
                  {...gigs}
                  gigs={upcoming}
                  refresh={gigs.reload}
                  renderGig={renderUpcoming}
                  header={strings.no_gigs_booked}
                  text={strings.you_have_no_booked_gigs}
                  onViewOffers={viewOffers}
                />
              );
            case "pastGigs":
              return (
                <GigList
                  {...gigs}
                  gigs={past}
                  refresh={gigs.refreshAll}
                  renderGig={renderPast}
                  header={strings.no_gigs_completed}
                  text={strings.you_have_no_worked_gigs}
                  onViewOffers={viewOffers}
                />
              );
          }
        }}
      />
      <Bars>
        <OffersToast checkEquipment={index === 0 && !isWorkDay} />
        <ClockBars gigs={upcoming} />
      </Bars>
      <GigCards />
    </View>
  );
}
