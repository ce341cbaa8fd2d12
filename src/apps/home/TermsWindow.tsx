/*
 * Loads the address of the new terms, shows the document in a web view and sends the user's
 * consent. `useLoad` runs the request whose answer fills `url`, and `useAct` runs `accept` once
 * the box is ticked and the button pressed. Success, failure and the window's own close request
 * all end in `onRequestClose`, so the parent decides what follows.
 */
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { Shadow } from "#/domain/constants/sizes";
import { type ApiResult, isSuccess } from "#/state/api/call";
import { useIsImpersonation } from "#/state/hooks";
import { strings } from "#/strings/tableA";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { CheckBox } from "#/ui/choices/CheckBox";
import { notifyFailure } from "#/ui/dialogs/notify";
import { activityIndicator } from "#/ui/display/indicators";
import { TryAgain } from "#/ui/display/TryAgain";
import { useAct } from "#/ui/hooks/useAct";
import { useLoad } from "#/ui/hooks/useLoad";
import { KelvoWebView } from "#/ui/web/KelvoWebView";
import { Window } from "#/ui/windows/Window";

/**
 * `Response` ties `load` to `urlOf`: what the first one brings is what the second one reads, so
 * the window needn't know the shape of the answer.
 */
type Props<Response> = {
  load: () => Promise<ApiResult<Response>>;
  /** Where the document is. */
  urlOf: (response: Response) => string | undefined;
  /**
   * Takes no arguments, so whatever identifies the accepted terms must already be bound in by the
   * parent.
   */
  accept: () => Promise<ApiResult>;
  /** The terms are accepted, or left for the next start. */
  onRequestClose: () => void;
};

/** New terms of service, to read and to accept. */
export function TermsWindow<Response>({ load, urlOf, accept, onRequestClose }: Props<Response>) {
  const [url, setUrl] = useState<string>();
  const [isChecked, setIsChecked] = useState(false);
  // The result goes back to `useLoad` as well, while the address is kept apart in `url`. A
  // successful answer without an address leaves `url` undefined, and the user then gets the same
  // retry view as after a failure.
  const terms = useLoad(async () => {
    const result = await load();
    if (isSuccess(result)) setUrl(urlOf(result.response));
    return result;
  });
  // The error is shown before the window closes, as closing is the same call for success and
  // failure and tells the parent nothing.
  const acceptance = useAct(accept, onRequestClose, (error) => {
    notifyFailure(error);
    // An iPhone has no back key: whoever can't accept them now would be locked out.
    onRequestClose();
  });
  // A staff member can't agree in the name of the user.
  if (useIsImpersonation()) return null;

  // The address is checked first, so a document that has been found stays on screen whatever the
  // loading state says.
  function renderDocument() {
    if (url) return <KelvoWebView url={url} zoom={1.5} />;
    return terms.isLoading ? activityIndicator("small") : <TryAgain {...terms} />;
  }

  // `visible` is constant: the window goes away when the parent stops rendering it, not through a
  // state in here.
  return (
    <Window visible onRequestClose={onRequestClose}>
      <View style={styles.backdrop}>
        <View
          style={styles.card}
          role="dialog"
          aria-label={strings.new_terms_of_service}
          accessibilityViewIsModal
        >
          <View style={styles.header}>
            <Text role="heading" style={styles.title}>
              {strings.new_terms_of_service}
            </Text>
          </View>
          <View style={styles.document}>{renderDocument()}</View>
          <View style={styles.foot}>
            <CheckBox
              isChecked={isChecked}
              onClick={setIsChecked}
              rightText={strings.i_have_read_and_agree}
              style={styles.consent}
            />
            <KelvoButton
              isDisabled={!isChecked}
              isLoading={acceptance.isBusy}
              onPress={acceptance.run}
              style={styles.button}
              disabledStyle={{ backgroundColor: colors.grey }}
            >
              {strings.accept}
            </KelvoButton>
          </View>
        </View>
      </View>
    </Window>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    paddingTop: 90,
    paddingHorizontal: 30,
    paddingBottom: 65,
    backgroundColor: "rgba(0, 0, 0, 0.6)",
  },
  card: { flex: 1, overflow: "hidden", borderRadius: 6, backgroundColor: colors.white },
  header: {
    minHeight: 74,
    justifyContent: "center",
    paddingHorizontal: 15,
    backgroundColor: colors.basil,
  },
  title: {
    fontFamily: "ProximaNova-Semibold",
    fontSize: 18,
    color: colors.white,
    textAlign: "center",
  },
  document: { flex: 1 },
  foot: { padding: 15, backgroundColor: colors.white, ...Shadow() },
  consent: { marginBottom: 15 },
  button: { minHeight: 50 },
});
