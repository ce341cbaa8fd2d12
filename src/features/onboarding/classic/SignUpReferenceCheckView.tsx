/*
 * Lists the worker's references and lets the application go on once areReferencesReady accepts
 * them. An empty list gives a spinner, a retry or an explanation with a button to add the first
 * one; otherwise the references appear as rows, with a button to go on. Adding and editing both
 * lead to the AddReference screen, and the list comes from useReferences.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { workAnalytics } from "#/analytics/workAnalytics";
import { colors } from "#/domain/constants/colors";
import { areReferencesReady } from "#/domain/signUp/applicationStatus";
import { navigate } from "#/navigation/navigation";
import { strings } from "#/strings/tableA";
import { EmptyStateImages } from "#/ui/artwork/emptyStates";
import { KelvoRoundRectButton } from "#/ui/buttons/KelvoRoundRectButton";
import { useDialog } from "#/ui/dialogs/useDialog";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { BodyText1, Header2 } from "#/ui/typography/Typography";
import { ReferenceRow } from "../references/ReferenceRow";
import { useReferences } from "../references/useReferences";

/**
 * The name needs its capital letter, because JSX treats a lower-case tag as a built-in element.
 */
const Picture = EmptyStateImages.gigOnboardingEmpty;

/**
 * Without a referenceId the screen is opened for a new reference; the rows below pass the id of
 * the one to edit.
 */
const addReference = () => navigate("AddReference", {});

/** The last page of the classic sign-up: who can tell about the worker's work. */
export function SignUpReferenceCheckView({ onNext }: { onNext: () => void }) {
  const { load, references } = useReferences();
  const dialog = useDialog();

  // The button stays available while references are missing, so that pressing it can explain in a
  // dialog what is needed.
  function next() {
    if (areReferencesReady(references)) {
      // Reported after the check, so a refused press doesn't count as a submitted application, and
      // before onNext leads away from the page.
      workAnalytics.onProSubmitApplication();
      return onNext();
    }
    dialog.show({
      title: strings.missing_references_title,
      subTitle: strings.missing_references_warning,
      negativeText: strings.ok,
    });
  }

  // Loading and errors matter only while there is nothing to show. With at least one reference in
  // the list, a reload or a failed load leaves the rows on screen.
  if (references.length === 0) {
    if (load.isFirst) return activityIndicator("large");
    if (load.error) return <TryAgain {...load} />;
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.center}>
          <Picture />
          <BodyText1 style={styles.text}>
            {strings.this_process_is_important_1}
            <BodyText1 bold>{strings.this_process_is_important_2}</BodyText1>
            {strings.this_process_is_important_3}
          </BodyText1>
        </View>
        <KelvoRoundRectButton keyword="add" text={strings.add_a_reference} onPress={addReference} />
      </ScrollView>
    );
  }
  // NEXT exists only in this branch, so an empty list offers no way to go on except by adding a
  // reference.
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.center}>
          <Picture size={[60, 60]} />
          <Header2 role="heading" style={styles.text}>
            {strings.reference_checking}
          </Header2>
          <BodyText1 style={styles.text}>{strings.if_you_havent_done_so}</BodyText1>
        </View>
        <View style={styles.card}>
          {references.map((reference) => (
            <ReferenceRow
              key={reference.id}
              reference={reference}
              onPress={() => navigate("AddReference", { referenceId: reference.id })}
            />
          ))}
        </View>
        <KelvoRoundRectButton
          keyword="reference"
          text={strings.add_reference}
          onPress={addReference}
        />
      </ScrollView>
      <ActionButtonView title={strings.next} onPress={next} />
    </>
  );
}

/**
 * The gaps of `page` and `center` do the vertical spacing, so the elements in them need no margins
 * of their own above or below.
 */
const styles = StyleSheet.create({
  page: { gap: 20, paddingVertical: 30 },
  center: { alignItems: "center", gap: 16 },
  text: { marginHorizontal: 30, textAlign: "center" },
  card: {
    gap: 20,
    marginHorizontal: 20,
    paddingVertical: 20,
    borderRadius: 4,
    backgroundColor: colors.white,
    boxShadow: "0 2px 8px rgba(0, 0, 0, 0.15)",
  },
});
