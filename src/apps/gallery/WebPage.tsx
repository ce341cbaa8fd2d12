/*
 * Shows web pages in an embedded view, chosen by a row of buttons, and one page in a full-screen
 * layout opened from a dialog. The button whose address equals the current one is drawn as
 * contained.
 */
import { useState } from "react";
import { View } from "react-native";
import { settings } from "#/platform/build/configuration";
import { strings } from "#/strings/tableA";
import { ButtonNarrow } from "#/ui/buttons/ButtonNarrow";
import { useDialog } from "#/ui/dialogs/useDialog";
import { FullScreenDialogLayout } from "#/ui/web/FullScreenDialogLayout";
import { KelvoWebView } from "#/ui/web/KelvoWebView";

/**
 * Cuts a final "deactivation/" to get the folder the sample pages share. A URL with another ending
 * stays whole, and the paths below are appended to it.
 */
const site = settings.DEACTIVATION_POLICY_URL.replace(/deactivation\/$/, "");
const addresses = {
  Link: `${site}links/`,
  Signing: `${site}sign/`,
  PDF: `${site}terms.pdf`,
  Help: settings.PAYMENT_STATEMENT_URL,
  Refused: "file:///etc/hosts",
};

/** Pages inside a screen, and one that a dialog opens above everything. */
export function WebPage() {
  const [url, setUrl] = useState(addresses.Link);
  const [isPolicyOpen, setIsPolicyOpen] = useState(false);
  const dialog = useDialog();
  const ask = () =>
    dialog.show({
      title: strings.deactivation_policy,
      positiveText: strings.open,
      negativeText: strings.close,
      // No handler is given for the negative button, so the policy opens only from here.
      onPressPositive: () => setIsPolicyOpen(true),
    });
  return (
    <View style={{ flex: 1 }}>
      <View style={{ flexDirection: "row", flexWrap: "wrap", gap: 8, padding: 12 }}>
        {Object.entries(addresses).map(([name, address]) => (
          <ButtonNarrow
            key={name}
            title={name}
            type={address === url ? "contained" : "outlined"}
            onPress={() => setUrl(address)}
          />
        ))}
        <ButtonNarrow title="Full screen" onPress={ask} />
      </View>
      <KelvoWebView url={url} />
      {isPolicyOpen && (
        <FullScreenDialogLayout
          url={strings.deactivation_policy_link}
          onPressCustomBack={() => {
            setIsPolicyOpen(false);
            // Going back from the policy asks again, returning the user to the dialog they came
            // from.
            ask();
          }}
        />
      )}
    </View>
  );
}
