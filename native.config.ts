import type { ExpoConfig } from "expo/config";
import {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withMainActivity,
  withMainApplication,
} from "expo/config-plugins";

/**
 * What we change in the native projects ourselves. It stands apart from `app.config.ts`, so that newer
 * scripts reach only apps that were built with it.
 */
export default function withNativeChanges(config: ExpoConfig, options: { hasCampaigns: boolean }) {
  const changed = withOrdersOnce(withFreshLinks(withStartColor(config)));
  return options.hasCampaigns ? withCampaigns(changed) : changed;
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

function replace(code: string, old: string, replacement: string) {
  if (!code.includes(old)) throw new Error(`Expo's template no longer has: ${old}`);
  return code.replace(old, () => replacement);
}

/**
 * A window that comes back from the list of apps would open the link or push again that once opened it. And
 * a link that finds only such a window, its script gone, must stand where the next one looks for its first.
 */
const withFreshLinks = (config: ExpoConfig) =>
  withMainActivity(config, (changed) => {
    const start = "    super.onCreate(null)\n  }\n";
    const code = replace(
      changed.modResults.contents,
      start,
      `\
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) setIntent(Intent(Intent.ACTION_MAIN))
${start}
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
    );
    const imports = "import android.os.Build\n";
    changed.modResults.contents = replace(
      code,
      imports,
      `import android.content.Intent\n${imports}`,
    );
    return changed;
  });

/**
 * When a connection breaks after a request went out, Android's network library sends it again by itself, and
 * nobody hears that there are two orders now. A body that can be sent only once keeps it from that. Nor does
 * this client keep answers: they belong to one session.
 */
const withOrdersOnce = (config: ExpoConfig) =>
  withMainApplication(config, (changed) => {
    const start = "  override fun onCreate() {\n    super.onCreate()\n";
    const code = replace(
      changed.modResults.contents,
      start,
      `${start}\
    OkHttpClientProvider.setOkHttpClientFactory(OkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder().addInterceptor { chain ->
        val request = chain.request()
        val bodyOnce = request.body?.let { body ->
          object : RequestBody() {
            override fun contentType() = body.contentType()
            override fun contentLength() = body.contentLength()
            override fun isOneShot() = true
            override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
          }
        }
        chain.proceed(request.newBuilder().method(request.method, bodyOnce).build())
      }.build()
    })
`,
    );
    const imports = "import com.facebook.react.defaults.DefaultNewArchitectureEntryPoint\n";
    changed.modResults.contents = replace(
      code,
      imports,
      `${imports}\
import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import okhttp3.RequestBody
import okio.BufferedSink
`,
    );
    return changed;
  });
