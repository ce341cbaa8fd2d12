import type { ExpoConfig } from "expo/config";
import { AndroidConfig, withAndroidManifest, withAndroidStyles } from "expo/config-plugins";

/**
 * What we change in the native projects ourselves. It stands apart from `app.config.ts`, so that newer
 * scripts reach only apps that were built with it.
 */
export default function withNativeChanges(config: ExpoConfig, options: { hasCampaigns: boolean }) {
  const colored = withStartColor(config);
  return options.hasCampaigns ? withCampaigns(colored) : colored;
}

/** Older Androids show this window until the app has started, with a placeholder of the template. */
const withStartColor = (config: ExpoConfig) =>
  withAndroidStyles(config, (changed) => {
    changed.modResults = AndroidConfig.Styles.assignStylesValue(changed.modResults, {
      add: true,
      parent: { name: "Theme.App.SplashScreen" },
      name: "android:windowBackground",
      value: "@color/iconBackground",
    });
    return changed;
  });

/** Android hands what Firebase sends to one library alone, and only Braze's shows campaigns. */
const withCampaigns = (config: ExpoConfig) =>
  withAndroidManifest(config, (changed) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(changed.modResults);
    const name = "io.invertase.firebase.messaging.ReactNativeFirebaseMessagingService";
    app.service = [...(app.service ?? []), { $: { "android:name": name, "tools:node": "remove" } }];
    return changed;
  });
