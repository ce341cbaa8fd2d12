/*
 * Shows the roles and the tools they call for, and saves the picks through `useGigPreferences`.
 * The hook owns the data and the toggling; this view decides when saving is allowed and when it
 * needs a confirmation first. A press on the button goes to `submit`, which either runs `save` at
 * once or leaves that to the dialog, and `onSaved` follows a success. Sign-up and the editor share
 * it, told apart by `isEditor`.
 */
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { workAnalytics } from "#/analytics/workAnalytics";
import { colors } from "#/domain/constants/colors";
import { ToolViews } from "#/shared/roles/ToolViews";
import { useRoleNames } from "#/shared/roles/useRoleNames";
import { useWorkerState } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { useDialog } from "#/ui/dialogs/useDialog";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useAct } from "#/ui/hooks/useAct";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { BodyText2, Header2 } from "#/ui/typography/Typography";
import { RoleButtons } from "./RoleButtons";
import { useGigPreferences } from "./useGigPreferences";

type Props = {
  /** Changes the roles of an approved worker. */
  isEditor?: boolean;
  /** Above the roles. */
  title?: string;
  buttonText: string;
  /** It is disabled then, and not absent, until there is something to save. */
  shouldAlwaysShowButton?: boolean;
  /**
   * Not called when saving fails, so the form stays open with its picks.
   */
  onSaved: () => void;
};

/** Nobody works in a restaurant without them. */
const SHOES = "NON_SKID_SHOES";

/** The roles that a worker wants, and the tools that these call for. */
export function SignUpGigPreferenceView({
  isEditor = false,
  title,
  buttonText,
  shouldAlwaysShowButton = false,
  onSaved,
}: Props) {
  // Looked up by tool id, to get from the ids in `tools` to their codes.
  const types = useWorkerState(({ entities }) => entities.equipments);
  const form = useGigPreferences(isEditor);
  const save = useAct(form.save, onSaved);
  const { load, roles, tools, neededTools } = form;
  useEffect(() => {
    if (!isEditor) workAnalytics.signUpSelectDesiredRolesAndEquipment();
  }, [isEditor]);
  const nameOf = useRoleNames();
  const dialog = useDialog();
  // Needs at least one role and the shoes among the picked tools. With roles [3] and tools [7], it
  // holds only if the type under 7 has the code `SHOES`. An id whose type isn't in the store
  // counts as some other tool.
  const isValid = roles.length > 0 && tools.some((tool) => types[tool]?.code === SHOES);

  /** They look like switches, but only the staff can bring a role back. */
  function submit() {
    // With [1, 2, 3] offered and [1, 3] still picked, this is [2], and the dialog names that role.
    // It stays empty during sign-up, where dropping a role needs no confirmation.
    const givenUp = isEditor ? form.offered.filter((role) => !roles.includes(role)) : [];
    if (givenUp.length === 0) return void save.run();
    // Nothing is sent until the positive button is pressed. The picks remain as they are after the
    // negative one.
    dialog.show({
      title: strings.warning,
      subTitle: strings.give_up_roles(givenUp.map(nameOf).join(", ")),
      positiveText: strings.confirm,
      negativeText: strings.never_mind,
      onPressPositive: save.run,
    });
  }

  // These early returns have to stay below all the hooks, since React needs the same hooks in the
  // same order at each render.
  if (load.isFirst) return activityIndicator("large");
  if (load.error) return <TryAgain {...load} />;
  return (
    <>
      <ScrollViewContainer>
        {/* What is picked while it saves would be lost. */}
        <View pointerEvents={save.isBusy ? "none" : "auto"} style={styles.content}>
          {title ? <Header2 style={styles.text}>{title}</Header2> : null}
          <RoleButtons offered={form.offered} selected={roles} onPress={form.toggleRole} />
          {neededTools.length > 0 ? (
            <View style={styles.instruction}>
              <BodyText2 dark style={styles.text}>
                {strings.independent_contractor}
              </BodyText2>
            </View>
          ) : null}
          <ToolViews tools={neededTools} selected={tools} onPress={form.toggleTool} />
        </View>
      </ScrollViewContainer>
      <ActionButtonView
        title={buttonText}
        showButton={isValid || shouldAlwaysShowButton}
        isDisabled={!isValid}
        isLoading={save.isBusy}
        onPress={submit}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, padding: 20 },
  text: { textAlign: "center" },
  instruction: { padding: 16, borderRadius: 4, backgroundColor: colors.porcelain },
});
