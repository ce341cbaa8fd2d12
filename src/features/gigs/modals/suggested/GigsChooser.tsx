/*
 * Draws a page on which gigs can be ticked one by one, while the selection itself stays with the
 * caller. A tap builds a complete new list and hands it to `onChoose`; nothing is kept here, so a
 * tick appears once the caller passes the list back as `chosen`. Each cell is compared with the
 * other chosen gigs, and one that overlaps them is faded and can't be tapped. The accept button is
 * there only while something is chosen.
 */
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { ModalStyle } from "#/domain/constants/sizes";
import { overlapWithOtherGigs } from "#/domain/shifts/lists";
import { GigScheduleAndRateView } from "#/shared/shifts/GigScheduleAndRateView";
import { strings } from "#/strings/tableA";
import { CloseButton } from "#/ui/buttons/CloseButton";
import { BodyText2, Header3 } from "#/ui/typography/Typography";
import { Window } from "#/ui/windows/Window";
import { ButtonRow, RowButton } from "../GigModal";
import type { SuggestedGig } from "./useMoreGigs";

type Props = {
  gigs: SuggestedGig[];
  chosen: SuggestedGig[];
  onChoose: (gigs: SuggestedGig[]) => void;
  /**
   * Turns off the cells and the "never mind" button, and puts the accept button in its loading
   * state. The close button and the window still call `onRequestClose` meanwhile, so the caller
   * has to decide whether closing is allowed then.
   */
  isLoading: boolean;
  roleName?: string;
  locationName?: string;
  onAccept: () => void;
  onRequestClose: () => void;
};

/** A page on which several gigs can be chosen, as long as nobody would have to be in two places. */
export function GigsChooser({
  gigs,
  chosen,
  onChoose,
  isLoading,
  roleName = "",
  locationName = "",
  onAccept,
  onRequestClose,
}: Props) {
  return (
    <Window visible onRequestClose={onRequestClose}>
      <View style={[ModalStyle.container, styles.page]}>
        <View style={styles.header}>
          <Header3 light>
            {`${strings.more_gigs_at_location(gigs.length, roleName)} `}
            <Header3 bold>{`${locationName}:`}</Header3>
          </Header3>
          <CloseButton align="left" onPress={onRequestClose} />
        </View>
        <ScrollView style={styles.gigs}>
          {gigs.map((gig, index) => {
            // The gig itself has to be left out before overlaps are looked for: a chosen gig would
            // otherwise clash with itself and could not be unticked. Gigs are compared by id, so a
            // fresh object for the same offer still matches.
            const others = chosen.filter(({ id }) => id !== gig.id);
            // The filter dropped something only if this gig was chosen. With ids 4 and 7 chosen,
            // gig 7 leaves [4], and 1 < 2 means chosen, so a tap hands over [4]. Gig 9 leaves
            // both, 2 < 2 is false, and a tap hands over 4, 7 and 9.
            const isChosen = others.length < chosen.length;
            return (
              <View key={gig.id} style={index > 0 && styles.line}>
                <SuggestedGigCell
                  gig={gig}
                  isSelected={isChosen}
                  conflictsWithOtherGig={overlapWithOtherGigs(gig, others)}
                  isDisabled={isLoading}
                  onPress={() => onChoose(isChosen ? others : [...chosen, gig])}
                />
              </View>
            );
          })}
        </ScrollView>
        <ButtonRow>
          <RowButton type="borderedDarkText" isDisabled={isLoading} onPress={onRequestClose}>
            {strings.never_mind}
          </RowButton>
          {chosen.length > 0 ? (
            <RowButton isLoading={isLoading} onPress={onAccept}>
              {strings.accept_gigs(chosen.length)}
            </RowButton>
          ) : null}
        </ButtonRow>
      </View>
    </Window>
  );
}

type CellProps = {
  gig: SuggestedGig;
  isSelected: boolean;
  conflictsWithOtherGig: boolean;
  isDisabled: boolean;
  onPress: () => void;
};

/**
 * The warning stands outside the `Pressable`, so it stays fully legible while the gig below it
 * fades.
 */
function SuggestedGigCell({
  gig,
  isSelected,
  conflictsWithOtherGig,
  isDisabled,
  onPress,
}: CellProps) {
  return (
    <>
      {conflictsWithOtherGig ? (
        <BodyText2 style={styles.conflict}>{strings.conflicts_with_a_selected_gig}</BodyText2>
      ) : null}
      <Pressable
        role="checkbox"
        aria-checked={isSelected}
        disabled={isDisabled || conflictsWithOtherGig}
        onPress={onPress}
        style={[styles.cell, conflictsWithOtherGig && { opacity: 0.15 }]}
      >
        <GigScheduleAndRateView {...gig} timezone={gig.locationTimezone} isSelected={isSelected} />
      </Pressable>
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  header: { paddingTop: 48, paddingHorizontal: 17, paddingBottom: 14 },
  gigs: { flex: 1 },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.smoke },
  cell: { paddingVertical: 14, paddingHorizontal: 17 },
  conflict: { paddingVertical: 5, paddingHorizontal: 17, backgroundColor: colors.porcelain },
});
