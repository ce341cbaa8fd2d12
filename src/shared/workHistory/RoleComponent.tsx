/*
 * Edits one role at a workplace: title, first and last month and, if the caller wants it, a
 * description. The role itself isn't copied into state: each pick or keystroke goes out through
 * onChange, and the fields show whatever comes back in `role`. Local state only says which picker
 * is open, so two can't be open at once. Title and months aren't typed; pressing their cells opens
 * a chooser or month picker, whose result is written back. Only the free title for "other" is
 * typed in place.
 */
import { useRef, useState } from "react";
import { PixelRatio, Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { EXTERNAL_ROLE_IDS } from "#/domain/constants/profile";
import { isInOrder, isPresent } from "#/domain/profile/workHistory";
import type { ExperienceRole } from "#/domain/records/signUp";
import { compareMonths, writeMonth } from "#/domain/time/months";
import { device } from "#/platform/device/device";
import { hideKeyboard } from "#/platform/inputs/keyboard";
import type { TextInput } from "#/platform/inputs/TextInput";
import type { ApiResult } from "#/state/api/call";
import { strings } from "#/strings/tableA";
import { strings as stringsB } from "#/strings/tableB";
import { CommonMonthPicker } from "#/ui/dates/CommonMonthPicker";
import { ChooseWidget } from "#/ui/inputs/choose/ChooseWidget";
import { compactField } from "#/ui/inputs/compactField";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { BodyText2, Caption } from "#/ui/typography/Typography";
import { useSortedExternalRoles } from "./useExternalRoles";

type Props = {
  role: ExperienceRole;
  /**
   * Gets just the fields that changed, so the parent has to merge them into the role and not
   * replace it.
   */
  onChange: (changes: Partial<ExperienceRole>) => void;
  /** Shows the control that removes the role. */
  onRemove?: () => void;
  removeText?: string;
  /** A reference speaks of this job, so only its end can change. */
  isLocked?: boolean;
  small?: boolean;
  /** Opens the editor of the description. Without it there is none. */
  onPressDescription?: () => void;
  /** Loads the jobs to choose from while there are none. */
  findTypes: () => Promise<ApiResult>;
};

/** The page of the chooser has to be gone before a field can take the focus. */
const CLOSING_TAKES_MS = 500;

/** Whether two months in large fields fit beside each other. */
const hasRoom = () => device.window.width / PixelRatio.getFontScale() > 330;

/** What somebody did at a workplace, and for how long. */
export function RoleComponent({
  role,
  onChange,
  onRemove,
  removeText = "DELETE",
  isLocked = false,
  small = false,
  onPressDescription,
  findTypes,
}: Props) {
  const roles = useSortedExternalRoles();
  const [open, setOpen] = useState<"role" | "from" | "to" | null>(null);
  // Set only while the "other" role is chosen, because the field isn't drawn otherwise.
  const ownTitle = useRef<TextInput>(null);
  const isOther = role.roleId === EXTERNAL_ROLE_IDS.OTHER;

  // Returns a handler, so show("from") can be passed as it is. The keyboard is hidden first
  // because the free title may still have the focus.
  const show = (picker: typeof open) => () => {
    hideKeyboard();
    setOpen(picker);
  };
  const close = () => setOpen(null);

  function choose(picked: (typeof roles)[number] | undefined) {
    // Stands before the check below, as the chooser has to close even when nothing new was picked.
    close();
    // Closing without a pick hands back what was chosen before.
    if (!picked || picked.id === role.roleId) return;
    const isOwn = picked.id === EXTERNAL_ROLE_IDS.OTHER;
    // Name and id change together. The own title is reset with them: empty, ready for typing, for
    // "other", and null for a listed job, so that an earlier own title doesn't stay with it.
    onChange({ role: picked.name, roleId: picked.id, customPosition: isOwn ? "" : null });
    // The field appears only once the parent has passed the new roleId back, so the focus can't be
    // set right here. If it isn't there when the timer runs, nothing happens.
    if (isOwn) setTimeout(() => ownTitle.current?.focus(), CLOSING_TAKES_MS);
  }

  function changeEnd(to: string) {
    close();
    // Choosing the running month marks the job as current, and any other month clears the mark: in
    // May, picking May gives true and April false.
    onChange({ to, isCurrent: compareMonths(to, writeMonth(new Date())) === 0 });
  }

  const size = small ? compactField : {};
  const cell = { ...size, editable: false, showArrowDownIcon: true };
  // The two months stand side by side if small or if there is room: a window 390 wide has it at
  // font scale 1, but at 1.3 it counts as 300 and they are stacked. A locked role drops the press
  // handlers of title and start and keeps that of the end. While the job is present, the end
  // picker gets null as its date.
  return (
    <View>
      <FloatingLabelTextInput
        {...cell}
        placeholder={strings.your_title}
        multiline={device.os === "android"}
        value={isOther ? "Other Title" : role.role}
        onPressCell={isLocked ? undefined : show("role")}
      />
      {isOther ? (
        <FloatingLabelTextInput
          ref={ownTitle}
          {...size}
          placeholder="OTHER TITLE"
          autoCorrect={false}
          returnKeyType="next"
          editable={!isLocked}
          value={role.customPosition ?? ""}
          onChangeText={(customPosition) => onChange({ customPosition })}
        />
      ) : null}
      <View style={(small || hasRoom()) && styles.months}>
        <FloatingLabelTextInput
          {...cell}
          placeholder={strings.from}
          value={role.from ?? ""}
          onPressCell={isLocked ? undefined : show("from")}
        />
        <FloatingLabelTextInput
          {...cell}
          placeholder={strings.to}
          value={isPresent(role) ? strings.present : (role.to ?? "")}
          onPressCell={show("to")}
        />
      </View>
      {isInOrder(role) ? null : (
        <BodyText2 style={styles.warning}>{strings.please_make_sure_date}</BodyText2>
      )}
      {onPressDescription ? (
        <FloatingLabelTextInput
          {...compactField}
          editable={false}
          placeholder={stringsB.add_description}
          multiline={Boolean(role.description)}
          value={role.description ?? ""}
          onPressCell={onPressDescription}
        />
      ) : null}
      {onRemove && !isLocked ? (
        <Pressable
          accessibilityRole="button"
          onPress={onRemove}
          style={({ pressed }) => [styles.remove, pressed && { opacity: 0.2 }]}
        >
          <Caption
            color={colors.pomodoro}
            // Larger, it would lie over the field.
            maxFontSizeMultiplier={1.3}
          >
            {removeText}
          </Caption>
        </Pressable>
      ) : null}

      <ChooseWidget
        visible={open === "role"}
        title={strings.select_a_role}
        values={roles}
        value={{ id: role.roleId, name: role.role }}
        fetch={findTypes}
        onRequestClose={choose}
      />
      <CommonMonthPicker
        visible={open === "from"}
        date={role.from}
        onRequestClose={close}
        onDateChange={(from) => {
          close();
          // Sent on even when it lies after the end; the order is checked while drawing, which
          // then shows the warning.
          onChange({ from });
        }}
      />
      <CommonMonthPicker
        visible={open === "to"}
        date={isPresent(role) ? null : role.to}
        onRequestClose={close}
        onDateChange={changeEnd}
      />
    </View>
  );
}

/**
 * The remove control is positioned absolutely so that it takes no room above the title field, and
 * its padding enlarges the area to press.
 */
const styles = StyleSheet.create({
  months: { flexDirection: "row" },
  warning: { marginTop: 8, marginHorizontal: 20, color: colors.brandRed },
  remove: {
    position: "absolute",
    top: -10,
    right: 0,
    paddingTop: 12,
    // The arrow of the field begins right below it.
    paddingBottom: 2,
    paddingHorizontal: 20,
  },
});
