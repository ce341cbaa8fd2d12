import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { WebDocument } from "#/platform/views/WebDocument";
import { strings } from "#/strings/tableB";
import { activityIndicator } from "../display/indicators";
import { TryAgain } from "../display/TryAgain";
import { BodyText1 } from "../typography/Typography";

type Props = {
  url: string;
  /** How much larger than its view a PDF is at first, on Android. */
  zoom?: number;
  /** Gets the address of each page that shows, where the system tells it. */
  onAddress?: (url: string) => void;
};

/** A page or a PDF of the web. */
export const KelvoWebView = (props: Props) =>
  // Other addresses come from other users' posts. They could reach into the phone.
  /^https?:\/\//i.test(props.url) ? (
    <Document key={props.url} {...props} />
  ) : (
    <BodyText1 style={styles.refusal}>{strings.link_cannot_be_opened}</BodyText1>
  );

function Document(props: Props) {
  const [state, setState] = useState<"loading" | "loaded" | "failed">("loading");
  if (state === "failed") return <TryAgain reload={() => setState("loading")} />;
  return (
    <View style={styles.page}>
      <WebDocument {...props} onLoad={() => setState("loaded")} onFail={() => setState("failed")} />
      {state === "loading" && (
        <View style={StyleSheet.absoluteFill} pointerEvents="none">
          {activityIndicator("large")}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  refusal: { margin: 20, textAlign: "center" },
});
