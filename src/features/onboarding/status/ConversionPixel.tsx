import { useState } from "react";
import { View } from "react-native";
import { settings } from "#/platform/build/configuration";
import { useWorkerState } from "#/state/hooks";
import { KelvoWebView } from "#/ui/web/KelvoWebView";

/** Tells the advertisement that led the worker here that they have applied. Nobody sees it. */
export function ConversionPixel({ userId = "" }: { userId?: number | string }) {
  const advertisement = useWorkerState(({ onboarding }) => onboarding.recruiticsUrlParams);
  // Once, whatever changes on the screen.
  const [url] = useState(
    () => `${settings.RECRUITICS_BASE_URL}&${advertisement}&applyFlowId=${userId}`,
  );
  if (!advertisement) return null;
  return (
    <View aria-hidden pointerEvents="none" style={{ height: 1, opacity: 0 }}>
      <KelvoWebView url={url} />
    </View>
  );
}
