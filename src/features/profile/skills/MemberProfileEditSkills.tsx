/*
 * Draws the screen on which a worker edits their skills, in two modes switched by `isSearching`.
 * While a search is open, the query feeds the proposals, and a chosen one passes through
 * `choosing` into the edits and closes the search. Otherwise the skills held so far stand as
 * removable tags above the save button. The edits live in `useSkillEdits` until `save` runs, so
 * closing the screen before that sends nothing.
 */
import { useEffect, useState } from "react";
import { PixelRatio, ScrollView, StyleSheet, View } from "react-native";
import { memberProfileAnalytics } from "#/analytics/memberProfileAnalytics";
import { colors } from "#/domain/constants/colors";
import { isLargeScreen, isPhoneX } from "#/domain/constants/sizes";
import { keyOf } from "#/domain/profile/skills";
import { useScreen } from "#/navigation/useScreen";
import { hideKeyboard } from "#/platform/inputs/keyboard";
import { ChatSearchBar } from "#/shared/people/ChatSearchBar";
import { strings } from "#/strings/tableB";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { ButtonTall } from "#/ui/buttons/ButtonTall";
import { SkillTag } from "#/ui/lists/SkillTag";
import { BodyText1, Caption, Header2 } from "#/ui/typography/Typography";
import { SkillProposals } from "./SkillProposals";
import { useSkillEdits } from "./useSkillEdits";

/** Elsewhere the head makes way for what is proposed above the keyboard. */
const keepsHead = () => isLargeScreen && PixelRatio.getFontScale() <= 1;

/** Where a worker says what they can do. */
export function MemberProfileEditSkills() {
  const { goBack } = useScreen("AddSkill");
  // `goBack` serves twice: the bar's close button calls it at once, and the hook gets it as the
  // step that follows a finished save.
  const { skills, save, addKnown, addTyped, remove } = useSkillEdits(goBack);
  const [query, setQuery] = useState("");
  const [isSearching, setIsSearching] = useState(false);
  // The empty dependency list reports the scene once per mount, not again with each typed letter.
  useEffect(() => memberProfileAnalytics.memberProfileEditSkillsScene(), []);

  function search() {
    // A call while the search is already open does nothing, so one search is counted once however
    // often the bar calls `onSearch`.
    if (isSearching) return;
    setIsSearching(true);
    memberProfileAnalytics.memberProfileSkillSearched();
  }

  function endSearch() {
    // Cancelling and choosing both end here. The query is cleared together with the mode, so the
    // next search starts empty instead of with old proposals.
    setIsSearching(false);
    setQuery("");
    hideKeyboard();
  }

  /** Each choice ends the search. */
  const choosing =
    <Choice,>(choose: (choice: Choice) => void) =>
    (choice: Choice) => {
      // The choice is handed on before the search closes. Typed text arrives here as a value of
      // its own, so clearing the query afterwards does not touch what `addTyped` reads.
      choose(choice);
      endSearch();
    };

  // During a search the head is either removed or only made invisible. On a large screen with a
  // font scale of 1 or less it stays mounted at opacity 0, so it keeps its space and the search
  // bar does not jump, while `aria-hidden` keeps it from screen readers. With a font scale of 1.2
  // it is taken out even on a large screen, and the proposals gain its height.
  return (
    <View style={styles.screen}>
      <PresentedNavigationBar showClose onPressLeft={goBack} style={{ borderBottomWidth: 0 }} />
      {isSearching && !keepsHead() ? null : (
        <View aria-hidden={isSearching} style={[styles.head, isSearching && { opacity: 0 }]}>
          <Header2>{strings.add_skills_to_build_reputation_and_network}</Header2>
          <BodyText1>{strings.separate_each_skill_with_comma}</BodyText1>
        </View>
      )}
      <ChatSearchBar
        query={query}
        onChange={setQuery}
        placeholder={strings.add_skills_placeholder}
        isSearching={isSearching}
        onSearch={search}
        onCancel={endSearch}
      />
      {isSearching ? (
        <SkillProposals
          query={query}
          held={skills}
          onKnown={choosing(addKnown)}
          onNew={choosing(addTyped)}
        />
      ) : (
        <>
          <Caption role="heading" color={colors.steel} style={styles.title}>
            {strings.your_skills}
          </Caption>
          <ScrollView
            keyboardShouldPersistTaps="always"
            keyboardDismissMode="on-drag"
            contentContainerStyle={styles.skills}
          >
            {skills.map((skill) => (
              <SkillTag key={keyOf(skill)} name={skill.name} onRemove={() => remove(skill)} />
            ))}
          </ScrollView>
          <View style={styles.foot}>
            <ButtonTall
              title={strings.save_changes.toUpperCase()}
              isLoading={save.isBusy}
              onPress={save.run}
            />
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  head: { gap: 6, paddingHorizontal: 20, paddingBottom: 6 },
  title: { paddingVertical: 12, paddingHorizontal: 20 },
  skills: { flexDirection: "row", flexWrap: "wrap", gap: 8, paddingHorizontal: 20 },
  foot: { paddingTop: 10, paddingHorizontal: 20, paddingBottom: isPhoneX ? 25 : 10 },
});
