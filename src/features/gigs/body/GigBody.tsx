/*
 * Lays out the details of a gig as one scrolling page: map and commute on top, then sections, then
 * the gig number and rating. The sections are first built in a table by name, and a separate list
 * of names decides which appear and in what order. That order depends on whether the worker holds
 * the gig and whether it has instructions. The small components at the end each decide for
 * themselves what, if anything, their section shows.
 */
import { Fragment } from "react";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { colors } from "#/domain/constants/colors";
import { writeAddress } from "#/domain/places/writeAddress";
import type { Location } from "#/domain/records/organization";
import type { Shift, ShiftOffer } from "#/domain/records/shift";
import { attireDescriptionDefault, attireNameDefault } from "#/domain/roles/attires";
import { roleExpectation } from "#/domain/roles/roles";
import { daysFor, isAccepted } from "#/domain/shifts/actions";
import { shouldRenderOnsiteContact } from "#/domain/shifts/contact";
import { navigate } from "#/navigation/navigation";
import { ConnectionAbstract } from "#/shared/people/ConnectionAbstract";
import { CommuteBar } from "#/shared/places/commute/CommuteBar";
import { LocationMap } from "#/shared/places/commute/LocationMap";
import { openMapInApp } from "#/shared/places/commute/openMapInApp";
import { useCommute } from "#/shared/places/commute/useCommute";
import { MultidayShiftSchedule } from "#/shared/shifts/MultidayShiftSchedule";
import { ShiftCodesTimestamps } from "#/shared/shifts/ShiftCodesTimestamps";
import { useWorkerState } from "#/state/hooks";
import { uniqueBy } from "#/state/uniqueBy";
import { strings } from "#/strings/tableA";
import { refreshControl } from "#/ui/display/refreshControl";
import { useUnrecorded } from "#/ui/hooks/useUnrecorded";
import { DetailSection } from "#/ui/lists/DetailSection";
import { BodyText2, Caption } from "#/ui/typography/Typography";
import { useShiftCodes } from "../clock/codes/useShiftCodes";
import { Earnings } from "./Earnings";
import { OnsiteContact } from "./OnsiteContact";
import { OwnRating } from "./OwnRating";
import { RequiredTools } from "./RequiredTools";
import { useGigFacts } from "./useGigFacts";

type Props = {
  gig: Shift;
  /** The worker's offer of this very gig. */
  offer?: ShiftOffer;
  location?: Location;
  /** The worker holds the gig. */
  isOurs: boolean;
  /** What was paid, where the history of earnings opened the gig. */
  earnings?: string;
  isCompleted?: boolean;
  /** Opened from a chat with the contact. */
  isReadOnly?: boolean;
  onRefresh: () => Promise<unknown>;
};

/** Everything that the worker reads about a gig. */
export function GigBody({
  gig,
  offer,
  location,
  isOurs,
  earnings,
  isCompleted = false,
  isReadOnly = false,
  onRefresh,
}: Props) {
  const { areRequired: hasCodes } = useShiftCodes(gig);
  const { memo, connections, hasConnections } = useGigFacts(gig);
  const userId = useWorkerState(({ me }) => me.id);
  // More than one day brings up the schedule, limited to these days. A single day gets no section
  // of its own.
  const days = daysFor(gig, userId);
  // For a held gig the accepted rate wins, otherwise the worker's offer counts, and 0 stands in
  // when there is neither. With 2500 accepted and 2200 offered, the holder sees 2500 and anyone
  // else 2200. An accepted rate of 0 or null also falls through to the offer. The earnings section
  // and the commute report share this value.
  const rate = (isOurs && gig.acceptedShiftOfferRate) || (offer?.rate ?? 0);
  // The name on the offer comes before the one on the gig and may be missing from both.
  const organizationName = offer?.organization?.name ?? gig.organization?.name;

  // The callback reports a commute with its travel times. A start at home is sent by its label,
  // any other start as a pair of coordinates such as "40.5,-73.9".
  const commute = useCommute(location, ({ origin, times }) =>
    KelvoAnalytics.track("commute", {
      view: "newCommuteBar",
      shiftId: gig.id,
      locationId: gig.locationId,
      rate,
      isAcceptedShiftOffer: isAccepted(gig),
      from: origin.from === "home" ? origin.label : `${origin.point?.lat},${origin.point?.lng}`,
      to: writeAddress(location ?? {}),
      drivingDuration: times.driving,
      transitDuration: times.public,
      walkingDuration: times.walk,
    }),
  );

  // Somebody may have worked with this worker before and also overlap on this gig. Merging by id
  // counts them once: three earlier colleagues and two overlapping ones with one person in common
  // make four. The connections screen still gets the two lists apart.
  const people = uniqueBy("id", [...connections.previouslyWorked, ...connections.overlapping]);

  // Building an element here does not run its component, so a section missing from the order below
  // costs nothing and none of its hooks run. A null entry simply draws nothing. Entry and contact
  // test isOurs here as well, so changing the order alone cannot show them to somebody who does
  // not hold the gig.
  const sections = {
    schedule:
      days.length > 1 ? (
        <DetailSection>
          <MultidayShiftSchedule showHeader showFooter gig={gig} only={days} rightValue="wage" />
        </DetailSection>
      ) : null,
    connections: hasConnections ? (
      <ConnectionAbstract
        isGigConnectionsContext
        connectionProfiles={people}
        connectionCount={people.length}
        onClick={() => navigate("GigConnections", { gigId: gig.id, ...connections })}
      />
    ) : null,
    codes: hasCodes ? <Codes gig={gig} /> : null,
    entry: isOurs && location?.instructions ? <Entry instructions={location.instructions} /> : null,
    contact:
      isOurs && shouldRenderOnsiteContact(gig) ? (
        <OnsiteContact gig={gig} isReadOnly={isReadOnly} />
      ) : null,
    attire: <Attire gig={gig} />,
    memo: <DetailSection title={strings.gig_instructions} text={memo} />,
    tools: <RequiredTools role={gig.role} />,
    earnings: <Earnings {...{ gig, isOurs, rate, earnings, isCompleted }} />,
    duties: <DetailSection title={strings.role_expectations} text={roleExpectation(gig.role)} />,
  };
  // The holder reads the practical things first and the pay near the end; anybody else sees the
  // pay first. Codes, entry and contact are listed for the holder alone. Without a memo its
  // section is left out for others, and the duties move ahead of the tools. The type ties each
  // name to the table, so a misspelt one does not compile. Schedule and connections are put in
  // front of whichever list is chosen.
  const order: (keyof typeof sections)[] = isOurs
    ? ["codes", "entry", "contact", "attire", "memo", "tools", "earnings", "duties"]
    : memo
      ? ["earnings", "attire", "memo", "tools", "duties"]
      : ["earnings", "attire", "duties", "tools"];

  // With a location there is one of two ways to the map: a button over the map when commute.place
  // is set, or a link at the bottom that opens a map app. Without a location both are missing, and
  // the map itself cannot be pressed.
  return (
    <ScrollView style={styles.body} refreshControl={refreshControl(onRefresh)}>
      <View>
        <LocationMap
          commute={commute}
          onPress={location && (() => navigate("Map", { location }))}
        />
        {location && commute.place ? (
          <Pressable
            accessibilityRole="button"
            onPress={() => navigate("Map", { location })}
            style={styles.expand}
          >
            <Caption>{strings.expand}</Caption>
          </Pressable>
        ) : null}
      </View>
      {location ? (
        <CommuteBar location={location} commute={commute} organizationName={organizationName} />
      ) : null}
      {(["schedule", "connections", ...order] as const).map((name) => (
        <Fragment key={name}>{sections[name]}</Fragment>
      ))}
      <BodyText2 style={styles.number}>{`${strings.gig} #${gig.id}`}</BodyText2>
      <OwnRating gig={gig} />
      {location && !commute.place ? (
        <Pressable
          accessibilityRole="button"
          onPress={() => openMapInApp(location, "gigDetailsScene")}
          style={styles.openMap}
        >
          <Caption>{strings.open_map_in_app}</Caption>
        </Pressable>
      ) : null}
    </ScrollView>
  );
}

/** They can hold the code of a door. */
function Entry({ instructions }: { instructions: string }) {
  // The hook sits in this small component so that it runs only while the instructions are mounted.
  // Called in GigBody, it would apply to every gig.
  useUnrecorded();
  return <DetailSection title={strings.location_instructions} text={instructions} />;
}

/** Before the gig it says that a code is needed, and afterwards when the codes were entered. */
function Codes({ gig }: { gig: Shift }) {
  // This status is checked before the clock times, so the notice wins whatever they hold.
  if (gig.status === "FILLED") {
    return (
      <DetailSection
        title={strings.shift_code_required}
        text={strings.shift_code_required_description}
      />
    );
  }
  // Both times are needed. A worker who has clocked in but not out sees no section here.
  if (!gig.clockedInAt || !gig.clockedOutAt) return null;
  return (
    <DetailSection>
      <ShiftCodesTimestamps gig={gig} />
    </DetailSection>
  );
}

function Attire({ gig }: { gig: Shift }) {
  // Without an id there is no section, even if the gig carries a name. With one, the known name
  // for the id comes first, then the gig's own, then the general one for "custom". The description
  // is chosen in the same way but has no last resort.
  if (!gig.attireId) return null;
  return (
    <DetailSection
      title={strings.attire}
      text={attireNameDefault(gig.attireId) || gig.attireName || attireNameDefault("custom")}
    >
      <BodyText2>{attireDescriptionDefault(gig.attireId) || gig.attireDescription}</BodyText2>
    </DetailSection>
  );
}

/**
 * The expand button is positioned absolutely, so it lies over the map's corner and takes no room
 * in the page.
 */
const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: colors.white },
  expand: {
    position: "absolute",
    top: 10,
    left: 10,
    minWidth: 80,
    minHeight: 40,
    paddingHorizontal: 8,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.white,
  },
  number: { padding: 17, fontSize: 12, textAlign: "right" },
  openMap: { minHeight: 44, alignItems: "center", justifyContent: "center" },
});
