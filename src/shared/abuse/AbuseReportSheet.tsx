/*
 * Takes a report in one or two steps within the same sheet. `reason` and `text` together hold the
 * step: while `text` is null the list of reasons shows, and once it is a string the field for
 * writing does. A reason that needs no words is sent straight from the list, while another first
 * turns `text` into an empty string. The reasons belong to the caller: when there are none, the
 * sheet runs `loadReasons` and waits for a filled `reasons`.
 */
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { ApiResult } from "#/state/api/call";
import { strings } from "#/strings/tableB";
import { ButtonStyles } from "#/ui/buttons/ButtonStyles";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useAct } from "#/ui/hooks/useAct";
import { useLoad } from "#/ui/hooks/useLoad";
import { FloatingLabelTextInput } from "#/ui/inputs/FloatingLabelTextInput";
import { Sheet } from "#/ui/modals/Sheet";
import { BodyText1, Header3 } from "#/ui/typography/Typography";
import { ReportAbuseOptionRow } from "./ReportAbuseOptionRow";

/**
 * `code` is the key of a row, so it has to be unique within the list.
 */
type Reason = { code: string; description?: string | null };

/**
 * `R` lets a caller keep fields of its own on a reason and find them again in `needsText` and
 * `report`.
 */
type Props<R extends Reason> = {
  /** Empty while they are not known: then they are asked for. */
  reasons: readonly R[];
  /**
   * The sheet reads no reasons from the result. They have to arrive through `reasons`.
   */
  loadReasons: () => Promise<ApiResult>;
  /** Whether the user has to write what happened. */
  needsText: (reason: R) => boolean;
  /** The text is absent for a reason that needs none. */
  report: (reason: R, text?: string) => Promise<ApiResult>;
  onClose: () => void;
  /**
   * Counts the text as typed, before it is trimmed. A longer one can be written but not sent.
   */
  maxLength?: number;
  /** Above the buttons, where it stays in sight while one types. */
  remark?: (text: string) => ReactNode;
};

/** Asks why the user reports somebody, and for some reasons what happened. */
export function AbuseReportSheet<R extends Reason>({
  reasons,
  loadReasons,
  needsText,
  report,
  onClose,
  maxLength = Number.POSITIVE_INFINITY,
  remark,
}: Props<R>) {
  // Rows are compared with it by identity, so the caller has to pass the same objects on each
  // render for the chosen row to stay marked.
  const [reason, setReason] = useState<R | null>(null);
  /** Null while the user chooses a reason. */
  const [text, setText] = useState<string | null>(null);
  // While this is busy, the back button is disabled too, so that the step can't change under a
  // report on its way.
  const send = useAct(report, onClose);
  // Decides both what the right button says and what `submit` does, so the two can't disagree.
  const isNext = text === null && reason !== null && needsText(reason);

  // Sent from the list, `text` is still null, so `report` gets undefined. Sent from the field, "
  // He left " arrives as "He left".
  function submit() {
    if (!reason) return;
    if (isNext) setText("");
    else send.run(reason, text?.trim());
  }

  // From the list this closes the sheet. From the field it returns to the list and drops both the
  // text and the reason, so the user chooses afresh.
  function back() {
    if (text === null) return onClose();
    setText(null);
    setReason(null);
  }

  const title =
    text === null
      ? strings.message_abuse_report_title
      : strings.message_abuse_report_title_custom_input;

  // In the list the right button waits for a reason, and pressing the chosen row again takes it
  // back. In the field it needs from 1 to `maxLength` characters: with a limit of 200, a text of
  // 201 disables it.
  return (
    <Sheet
      name={title}
      onRequestClose={onClose}
      foot={
        <>
          {text === null ? null : <View style={styles.remark}>{remark?.(text)}</View>}
          <View style={styles.buttons}>
            <KelvoButton
              type="borderedDarkText"
              {...ButtonStyles.mediumButtonStyles}
              isDisabled={send.isBusy}
              onPress={back}
            >
              {strings.back}
            </KelvoButton>
            <KelvoButton
              {...ButtonStyles.mediumButtonStyles}
              isLoading={send.isBusy}
              isDisabled={text === null ? !reason : text === "" || text.length > maxLength}
              disabledStyle={styles.disabled}
              onPress={submit}
            >
              {isNext ? strings.next : strings.submit_report.toUpperCase()}
            </KelvoButton>
          </View>
        </>
      }
    >
      <Header3 role="heading">{title}</Header3>
      {text === null ? (
        <>
          <BodyText1 style={styles.subtitle}>{strings.message_abuse_report_subtitle}</BodyText1>
          {reasons.length === 0 ? <Missing load={loadReasons} /> : null}
          {reasons.map((one, index) => (
            <ReportAbuseOptionRow
              key={one.code}
              description={one.description}
              isSelected={one === reason}
              isLast={index === reasons.length - 1}
              onPress={() => setReason(one === reason ? null : one)}
            />
          ))}
        </>
      ) : (
        <View style={styles.field}>
          <FloatingLabelTextInput
            small
            multiline
            autoFocus
            autoCorrect={false}
            returnKeyType="done"
            submitBehavior="blurAndSubmit"
            placeholder={placeholder()}
            value={text}
            onChangeText={setText}
          />
        </View>
      )}
    </Sheet>
  );
}

/** In capitals a question does without its mark. */
const placeholder = () =>
  strings.message_abuse_report_title_custom_input_placeholder.replace(/[¿?]/g, "").toUpperCase();

/**
 * A component of its own, so that `useLoad` is called only while the list is empty. It goes away
 * as soon as the caller passes a reason.
 */
function Missing({ load }: { load: () => Promise<ApiResult> }) {
  // An error shows only when no load is running, so a new attempt brings the spinner back. The
  // spinner also stays after a load without an error, until the reasons are there.
  const reasons = useLoad(load);
  return (
    <View style={styles.missing}>
      {reasons.error && !reasons.isLoading ? <TryAgain {...reasons} /> : activityIndicator("large")}
    </View>
  );
}

const styles = StyleSheet.create({
  subtitle: { marginTop: 7.5, marginBottom: 10 },
  missing: { minHeight: 160 },
  // The field has a margin of its own.
  field: { marginHorizontal: -20 },
  remark: { paddingHorizontal: 18, paddingBottom: 8 },
  buttons: { flexDirection: "row", gap: 6, paddingHorizontal: 18, paddingBottom: 20 },
  disabled: { backgroundColor: colors.grey },
});
