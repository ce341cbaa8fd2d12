/*
 * Offers a message button and a button for the next step of the connection, both derived from the
 * current status. Someone who can't write yet gets the explaining sheet instead of the chat. That
 * sheet stays only as long as the step it explains is still the current one, so a successful step
 * closes it without a callback.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import { isProApp } from "#/platform/build/client";
import { useSharedState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { SendMessageButton } from "#/ui/buttons/SendMessageButton";
import { ChatEducationModal } from "./ChatEducationModal";
import { type Connection, nextStep, type Step } from "./useConnection";

/** Writing to a member, and connecting with them. */
export function ConnectionControls({ connection }: { connection: Connection }) {
  const { userId, status, canMessage, change } = connection;
  // Each app has its own experiment for this. A missing one counts as off and hides only the
  // message button, not the connecting.
  const canInitiateChats = useSharedState(({ me }) =>
    Boolean(me.experiments[isProApp ? "ProChat" : "CustomerChat"]?.chatInitiationEnabled),
  );
  /** What the user could do when they wanted to write. */
  const [explained, setExplained] = useState<Step | null>(null);
  // Worked out anew on each render, and compared below with the explained step. If the sheet
  // explains "connect" and this has become "withdraw", the state is reset during rendering, which
  // React follows with another render at once.
  const step = status ? nextStep(status) : null;
  // Once it is done, there is nothing left to explain.
  if (explained && explained !== step) setExplained(null);
  // Must stay below the hooks, since React needs the same ones in the same order on each render.
  if (!status) return null;

  return (
    <View style={styles.row}>
      {canInitiateChats ? (
        <SendMessageButton
          sendMessage={() =>
            canMessage ? navigate("ChatChannel", { receiverUserId: userId }) : setExplained(step)
          }
        />
      ) : null}
      {step ? (
        <ConnectionProfileButton
          step={step}
          isLoading={change.isBusy}
          onPress={() => change.run(step, false)}
        />
      ) : null}
      {explained ? (
        <ChatEducationModal
          step={explained}
          change={change}
          onRequestClose={() => setExplained(null)}
        />
      ) : null}
    </View>
  );
}

type ButtonProps = { step: Step; isLoading: boolean; onPress: () => void };

/**
 * For "withdraw" the label tells the state, not the action: it reads as sent, although a press
 * runs the withdrawal.
 */
const labels = { accept: strings.accept, withdraw: strings.sent, connect: strings.connect_action };

const ConnectionProfileButton = ({ step, isLoading, onPress }: ButtonProps) => {
  // A sent invitation gets a pale button with grey text. The spinner turns dark with it, as a
  // white one would hardly show there.
  const isSent = step === "withdraw";
  return (
    <KelvoButton
      labelSize={12}
      hitSlop={9}
      isLoading={isLoading}
      activityIndicatorColor={isSent ? colors.steel : colors.white}
      onPress={onPress}
      style={[styles.button, isSent && styles.sent]}
      textStyle={isSent && { color: colors.grey }}
    >
      {labels[step]}
    </KelvoButton>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 14 },
  button: { minWidth: 140, minHeight: 26, paddingVertical: 2 },
  sent: { borderWidth: 1, borderColor: colors.smoke, backgroundColor: colors.porcelain },
});
