/*
 * Lets the worker pick a starting point and keeps the pick local until Done, when it goes to the
 * store as places.distanceFrom. useOrigin reads the same value, so commutes on the screen follow
 * the new start without a callback. Closing the window in another way leaves the store as it was.
 */
import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { useAppDispatch, useWorkerState } from "#/state/hooks";
import { PlaceActions } from "#/state/worker/places";
import { strings } from "#/strings/tableA";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { RadioCircle } from "#/ui/choices/RadioCircle";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { Section } from "#/ui/lists/Section";
import { SectionHeader } from "#/ui/lists/SectionHeader";
import { BodyText2 } from "#/ui/typography/Typography";
import { SafeArea } from "#/ui/windows/SafeArea";
import { Window } from "#/ui/windows/Window";
import { type DistanceFrom, useOrigins } from "./useOrigin";

/**
 * The rows from top to bottom, each with the key that is stored and the name that is shown.
 */
const names: [DistanceFrom, string][] = [
  ["city", strings.city_no_caps],
  ["home", strings.home_address],
  ["current", strings.current_location],
];

/** Chooses where the worker sets out from. It counts for all gigs. */
export function DistanceFromModal({ onRequestClose }: { onRequestClose: () => void }) {
  const dispatch = useAppDispatch();
  const stored = useWorkerState(({ places }) => places.distanceFrom);
  // The stored value only seeds this state; a later change in the store doesn't move the selection
  // while the window is open.
  const [choice, setChoice] = useState(stored);
  const origins = useOrigins();

  function save() {
    dispatch(PlaceActions.setDistanceFrom(choice));
    onRequestClose();
  }

  // Home gets no row while its label is empty, since there is no address to set out from. The
  // current position has no second line, because its label in useOrigins is the same string as its
  // name.
  return (
    <Window visible onRequestClose={onRequestClose}>
      <SafeArea>
        <PresentedNavigationBar showClose onPressLeft={onRequestClose} />
        <Section style={styles.choices}>
          <SectionHeader title={strings.commute_time} />
          <BodyText2>{strings.from}</BodyText2>
          <View role="radiogroup">
            {names.map(([from, name]) =>
              from === "home" && !origins.home.label ? null : (
                <Pressable
                  key={from}
                  role="radio"
                  aria-checked={from === choice}
                  aria-label={name}
                  onPress={() => setChoice(from)}
                  style={[styles.row, from !== choice && { opacity: 0.3 }]}
                >
                  <RadioCircle size={20} outerColor={colors.basil} isOn={from === choice} />
                  <View style={styles.name}>
                    <BodyText2 dark>{name}</BodyText2>
                    {from === "current" ? null : <BodyText2>{origins[from].label}</BodyText2>}
                  </View>
                </Pressable>
              ),
            )}
          </View>
        </Section>
        <ActionButtonView title={strings.done} onPress={save} />
      </SafeArea>
    </Window>
  );
}

/**
 * The choices take up the free height, which keeps the Done button below them at the bottom.
 */
const styles = StyleSheet.create({
  choices: { flex: 1 },
  row: { flexDirection: "row", alignItems: "center", paddingVertical: 12 },
  name: { flex: 1, marginLeft: 12 },
});
