/*
 * Lays out the details of one shift under a fixed head, with the rest scrolling below it. The
 * parent resolves the shift, location and role and passes them in. The view itself takes two flags
 * from the store and asks for the memo, which it keeps through useAnswer. From these it decides
 * which sections show, and most of those it leaves out become null. A fake shift skips the
 * sections and the request that need a real one.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { EMPLOYMENT_TYPE } from "#/domain/constants/shifts";
import type { Location } from "#/domain/records/organization";
import type { Role } from "#/domain/records/types";
import { getShortHours } from "#/domain/shifts/texts";
import { attireSelectable } from "#/domain/shifts/traits";
import { formatDate } from "#/domain/time/format";
import { ShiftCodesTimestamps } from "#/shared/shifts/ShiftCodesTimestamps";
import { BusinessActions } from "#/state/business/actions";
import { type AnyShift, isFake } from "#/state/business/shifts/days";
import { useBusinessState } from "#/state/hooks";
import { ownOrganization } from "#/state/own";
import { strings } from "#/strings/tableB";
import { GigMetadata } from "#/ui/display/GigMetadata";
import { BodyText2, Header2 } from "#/ui/typography/Typography";
import { GigAddressView } from "../shift/GigAddressView";
import { ProCellNetwork } from "../shift/ProCellNetwork";
import { ProStatusBar } from "../shift/ProStatusBar";
import { Exclusivity } from "./sections/Exclusivity";
import { FeeAndRate } from "./sections/FeeAndRate";
import { MultidaySet } from "./sections/MultidaySet";
import { OnsiteContact } from "./sections/OnsiteContact";
import { Repeats } from "./sections/Repeats";
import { Section } from "./sections/Section";
import { useAnswer } from "./useAnswer";

/**
 * Location and role may still be unknown, so every use below copes with undefined. The name of the
 * role is a string in each case, if need be an empty one.
 */
type Props = { gig: AnyShift; location?: Location; role?: Role; roleName: string };

/** All that a business knows of a shift. */
export function ShiftDetailView({ gig, location, role, roleName }: Props) {
  // A missing experiment counts as switched off.
  const canChat = useBusinessState(({ me }) =>
    Boolean(me.experiments.CustomerChat?.chatInitiationEnabled),
  );
  // While the organization is unknown it counts as not opted in, so the section on exclusivity
  // stays hidden.
  const seesExclusivity = useBusinessState(
    (state) => ownOrganization(state)?.optInExclusiveShifts ?? false,
  );
  // For a fake shift the first argument is false, which useAnswer takes as no request. The hook
  // itself must still run on each render, so the condition sits inside the call and not around it.
  const told = useAnswer(!isFake(gig) && BusinessActions.getShiftMemo(gig.id), gig.id);
  // Looks at recorded times and not at the clock. With a start planned for 9:00 and nobody clocked
  // in at 9:10, this is still falsy and the notice about the code stays, while the scene around it
  // already counts the shift as started.
  const hasStarted = gig.clockedInAt || gig.adjustedStartTime;
  const isW2 = gig.employmentType === EMPLOYMENT_TYPE.W2;

  // The timestamps need a started shift and the notice about the code one that hasn't, so the two
  // don't show together. The contact's id is compared with null, so an id of 0 would still count,
  // whereas the recurrence id is tested for being truthy.
  return (
    <View style={{ flex: 1 }}>
      <View style={styles.head}>
        <View style={styles.row}>
          <Header2 role="heading">{roleName}</Header2>
          <GigMetadata
            textStyle={{ textAlign: "left" }}
            semiboldTextCopy={`${formatDate(gig.startsAt, gig.locationTimezone, { format: "ddd, MMM D" })}\n${getShortHours(gig)}`}
          />
        </View>
        <GigAddressView location={location ?? { name: gig.locationName ?? "" }} />
      </View>
      <ScrollView>
        <ProStatusBar {...gig} />
        {isFake(gig) || !hasStarted ? null : (
          <Section>
            <ShiftCodesTimestamps hideTitle gig={gig} />
          </Section>
        )}
        {gig.status === "OPEN" || !gig.acceptedShiftOfferUserId ? null : (
          <View style={styles.pro}>
            <ProCellNetwork gig={gig} chatInitiationEnabled={canChat} />
          </View>
        )}
        {(gig.onsiteContactId ?? null) === null ? null : <OnsiteContact gig={gig} />}
        {gig.inMultidaySet && !isFake(gig) ? <MultidaySet gig={gig} /> : null}
        {gig.startEndCodeRequired && !hasStarted ? (
          <Section title={strings.code_required} text={strings.code_required_description_book} />
        ) : null}
        {role && attireSelectable(role) ? <Attire gig={gig} /> : null}
        <Section title="HOW TO ENTER LOCATION" text={location?.instructions} />
        <Section title="SHIFT REQUESTS" text={isFake(gig) ? gig.shiftMemo : told?.memo} />
        {isFake(gig) ? null : <FeeAndRate gig={gig} isW2={isW2} />}
        {gig.shiftRecurrenceId ? <Repeats gig={gig} /> : null}
        {seesExclusivity ? <Exclusivity type={gig.exclusivityType} /> : null}
        <BodyText2 style={styles.id}>
          {"Shift ID: "}
          <BodyText2 bold style={styles.number}>{`#${gig.id}`}</BodyText2>
        </BodyText2>
      </ScrollView>
    </View>
  );
}

/**
 * Name and description must both be filled: a shift with a name but an empty description reads "No
 * Preference". The caller shows this block just for roles whose attire can be selected.
 */
const Attire = ({ gig: { attireName, attireDescription } }: { gig: AnyShift }) => (
  <Section title="ATTIRE">
    {attireName && attireDescription ? (
      <>
        <BodyText2 dark>{attireName}</BodyText2>
        <BodyText2>{attireDescription}</BodyText2>
      </>
    ) : (
      <BodyText2>No Preference</BodyText2>
    )}
  </Section>
);

const styles = StyleSheet.create({
  head: { gap: 8, padding: 17 },
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "flex-start",
    justifyContent: "space-between",
    gap: 10,
  },
  pro: { paddingHorizontal: 17, borderBottomWidth: 10, borderBottomColor: colors.porcelain },
  id: { padding: 17, fontSize: 12, textAlign: "right" },
  number: { fontSize: 12 },
});
