/*
 * Draws a sliding window that lists the interview times of a job and lets the worker tick one. It
 * holds no state: the ticked slot comes in as a prop, a press reports the wanted slot or null
 * through a callback, and the list changes only when the parent passes the new value back. The
 * accept button is there only while a slot is ticked. The close button, the close request of the
 * window and the "never mind" button all end in the same callback.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { ModalStyle } from "#/domain/constants/sizes";
import type { InterviewSlot, Position } from "#/domain/records/hiring";
import { phoneZoneName } from "#/domain/time/format";
import { GigScheduleAndRateView } from "#/shared/shifts/GigScheduleAndRateView";
import { strings } from "#/strings/tableA";
import { CLOSE_BUTTON_SIZE, CloseButton } from "#/ui/buttons/CloseButton";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { BodyText1 } from "#/ui/typography/Typography";
import { Window } from "#/ui/windows/Window";

type Props = {
  position: Position;
  slots: InterviewSlot[];
  selected: InterviewSlot | null;
  /**
   * Gets null when the ticked slot is pressed again.
   */
  onSelect: (slot: InterviewSlot | null) => void;
  /**
   * Gets no slot, so the parent acts on the same value that it passes as `selected`.
   */
  onAccept: () => void;
  /** For whom none of the times fits. */
  onChat?: () => void;
  onRequestClose: () => void;
};

/** The times at which one can come for an interview. */
export const InterviewChooseWidget = ({
  position,
  slots,
  selected,
  onSelect,
  onAccept,
  onChat,
  onRequestClose,
}: Props) => (
  <Window visible slides onRequestClose={onRequestClose}>
    <View role="dialog" aria-label={position.name} style={[ModalStyle.container, styles.page]}>
      <View style={{ minHeight: CLOSE_BUTTON_SIZE }}>
        <CloseButton align="left" onPress={onRequestClose} />
      </View>
      <BodyText1 dark style={styles.title}>
        {`${strings.interview_choose_widget_header_1} `}
        <BodyText1 bold>{position.name}</BodyText1>
        {` ${strings.interview_choose_widget_header_2} `}
        <BodyText1 bold>{position.location?.name}</BodyText1>
      </BodyText1>
      <ScrollView style={{ flex: 1 }}>
        {slots.map((slot) => {
          // Compared by id and not by reference, so the tick holds when the same slots arrive as
          // new objects.
          const isSelected = slot.id === selected?.id;
          // One tick locks the others. With slots 1, 2 and 3 and 2 selected, 1 and 3 fade and take
          // no presses, while 2 stays pressable so that a second press can free them again. To
          // change the choice, the worker unticks first.
          const isDisabled = selected !== null && !isSelected;
          return (
            <Pressable
              key={slot.id}
              role="checkbox"
              aria-checked={isSelected}
              disabled={isDisabled}
              onPress={() => onSelect(isSelected ? null : slot)}
              style={[styles.slot, isDisabled && { opacity: 0.15 }]}
            >
              <GigScheduleAndRateView
                {...slot}
                zoneName={phoneZoneName(position.location?.timezone, slot.startsAt)}
                accent="primary"
                isSelected={isSelected}
              />
            </Pressable>
          );
        })}
      </ScrollView>
      <View style={styles.foot}>
        {onChat ? (
          <Pressable
            role="link"
            onPress={onChat}
            style={({ pressed }) => pressed && { opacity: 0.2 }}
          >
            <BodyText1>
              {`${strings.interview_conflict_1} `}
              <Text style={{ color: colors.basil }}>{strings.tap_here}</Text>
              {` ${strings.interview_conflict_2}`}
            </BodyText1>
          </Pressable>
        ) : null}
        <View style={styles.buttons}>
          <KelvoButton type="borderedDarkText" style={styles.button} onPress={onRequestClose}>
            {strings.never_mind}
          </KelvoButton>
          {selected ? (
            <KelvoButton type="primaryBordered" style={styles.button} onPress={onAccept}>
              {strings.accept_interview}
            </KelvoButton>
          ) : null}
        </View>
      </View>
    </View>
  </Window>
);

/**
 * Both buttons of the foot have `flex: 1`: side by side they share the row equally, and "never
 * mind" alone fills it.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  title: { padding: 20, paddingTop: 4 },
  slot: {
    marginHorizontal: 20,
    paddingVertical: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.separator,
  },
  foot: { gap: 14, padding: 20 },
  buttons: { flexDirection: "row", gap: 10 },
  button: { flex: 1, minHeight: 40, borderRadius: 4 },
});
