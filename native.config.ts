import { writeFileSync } from "node:fs";
import type { ExpoConfig } from "expo/config";
import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  IOSConfig,
  type Mod,
  withAndroidManifest,
  withAndroidStyles,
  withAppDelegate,
  withFinalizedMod,
  withMainActivity,
  withMainApplication,
  withPodfile,
} from "expo/config-plugins";

/**
 * What we change in the native projects ourselves. It stands apart from `app.config.ts`, so that newer
 * scripts reach only apps that were built with it.
 */
export default function withNativeChanges(config: ExpoConfig, options: { hasCampaigns: boolean }) {
  const changes = [
    withRoomForGradle,
    withStartColor,
    withMeasuredLines,
    withUprightTablets,
    withFreshLinks,
    withSteadyWindows,
    withSteadyFields,
    withOrdersOnce,
    withOneFirebase,
    withIdleCrashlytics,
    withBridge,
    withWindowOfScene,
  ];
  if (options.hasCampaigns) changes.push(withCampaigns);
  return changes.reduce((changed, change) => change(changed), config);
}

/** With the template's 2 GB a release ends while it is checked. */
const withRoomForGradle =
  AndroidConfig.BuildProperties.createBuildGradlePropsConfigPlugin<ExpoConfig>([
    {
      propName: "org.gradle.jvmargs",
      propValueGetter: () => "-Xmx4096m -XX:MaxMetaspaceSize=1g",
    },
  ]);

type Style = { name: string; value: string; targetApi?: string };

const withStyle = (theme: string, style: Style) => (config: ExpoConfig) =>
  withAndroidStyles(config, (changed) => {
    const added = { add: true, parent: { name: theme }, ...style };
    changed.modResults = AndroidConfig.Styles.assignStylesValue(changed.modResults, added);
    return changed;
  });

/** Older Androids show this window until the app has started, with a placeholder of the template. */
const withStartColor = withStyle("Theme.App.SplashScreen", {
  name: "android:windowBackground",
  value: "@color/iconBackground",
});

/** Since Android 15 lines break elsewhere than React Native has measured them, and the last word is cut. */
const withMeasuredLines = withStyle("AppTheme", {
  name: "android:useBoundsForWidth",
  value: "false",
  targetApi: "35",
});

/** Since Android 16 large screens turn every app, and lists and pictures would keep their old size. */
const withUprightTablets = (config: ExpoConfig) =>
  withAndroidManifest(config, (changed) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(changed.modResults);
    const name = "android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY";
    Object.assign(app, { property: [{ $: { "android:name": name, "android:value": "true" } }] });
    return changed;
  });

/** Android hands what Firebase sends to one library alone, and only Braze's shows campaigns. */
const withCampaigns = (config: ExpoConfig) =>
  withAndroidManifest(config, (changed) => {
    const app = AndroidConfig.Manifest.getMainApplicationOrThrow(changed.modResults);
    const name = "io.invertase.firebase.messaging.ReactNativeFirebaseMessagingService";
    const others = app.service?.filter((service) => service.$["android:name"] !== name) ?? [];
    app.service = [...others, { $: { "android:name": name, "tools:node": "remove" } }];
    return changed;
  });

/** Adds each piece of code below the line that it names. */
const withCode =
  <File extends { contents: string }>(
    withFile: ConfigPlugin<Mod<File>>,
    comment: "//" | "#",
    pieces: [tag: string, RegExp, string][],
  ) =>
  (config: ExpoConfig) =>
    withFile(config, (changed) => {
      const file = changed.modResults;
      for (const [tag, anchor, newSrc] of pieces) {
        const piece = { src: file.contents, newSrc, tag, anchor, offset: 1, comment };
        file.contents = CodeGenerator.mergeContents(piece).contents;
      }
      return changed;
    });

/**
 * A window that comes back from the list of apps would open the link or push again that once opened it. And
 * a link or push that finds only such a window, its script gone, must stand where the next one looks for it.
 */
const withFreshLinks = withCode(withMainActivity, "//", [
  [
    "intent",
    /^import android.os.Build$/,
    `\
import android.content.Intent
import expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener`,
  ],
  [
    "first link",
    /setTheme\(/,
    `\
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) setIntent(Intent(Intent.ACTION_MAIN))`,
  ],
  [
    "new link",
    /^class MainActivity/,
    `\
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    ExpoNotificationLifecycleListener().onNewIntent(intent)
    super.onNewIntent(intent)
  }`,
  ],
]);

/**
 * React Native ends the app when a second finger leaves a list. And Expo lets go of a window that Android
 * draws anew, as with another text size, only after the new one has come: then no photo could be picked.
 */
const withSteadyWindows = withCode(withMainActivity, "//", [
  ["touch", /^import android.os.Build$/, "import android.view.MotionEvent"],
  [
    "steady window",
    /^class MainActivity/,
    `\
  override fun dispatchTouchEvent(event: MotionEvent): Boolean = try {
    super.dispatchTouchEvent(event)
  } catch (failure: IllegalArgumentException) {
    if (failure.message?.contains("pointerIndex") != true) throw failure
    true
  }

  override fun onDestroy() {
    super.onDestroy()
    if (isChangingConfigurations) reactHost?.onHostDestroy(this)
  }`,
  ],
]);

/** Without this switch the app can end when a field gets the keyboard while something else is drawn. */
const withSteadyFields = withCode(withMainApplication, "//", [
  [
    "switches",
    /^import com.facebook.react.ReactHost$/,
    `\
import com.facebook.react.internal.featureflags.ReactNativeFeatureFlags
import com.facebook.react.internal.featureflags.ReactNativeNewArchitectureFeatureFlagsDefaults`,
  ],
  [
    "steady fields",
    /^ *loadReactNative\(this\)$/,
    `\
    ReactNativeFeatureFlags.dangerouslyForceOverride(
      object : ReactNativeNewArchitectureFeatureFlagsDefaults() {
        override fun fixFindShadowNodeByTagRaceCondition() = true
      })`,
  ],
]);

/**
 * When a connection breaks after a request went out, Android's network library sends it again by itself, and
 * nobody hears that there are two orders now. A body that can be sent only once keeps it from that. Nor does
 * this client keep answers: they belong to one session.
 *
 * Nor does it notice that a connection has died in silence, unless it sends pings. Their answers wait behind
 * all that is under way, so they have 20 seconds, and uploads are handed over in small parts. On a dead line such
 * a part would keep the pings themselves back: it has 30 seconds, and the last one leaves them room. An upload that
 * has a connection for itself keeps nobody back, and may wait for the end of a tunnel.
 *
 * The library's clock stands still while the phone sleeps, so it keeps connections that are long dead. After a
 * rest it begins with new ones. Addresses that lead nowhere, mostly IPv6, come last and have 10 seconds each. And
 * no press waits until the requests before it have ended.
 */
const withOrdersOnce = withCode(withMainApplication, "//", [
  [
    "network",
    /^import com.facebook.react.ReactHost$/,
    `\
import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import java.net.Inet6Address
import java.util.concurrent.TimeUnit
import okhttp3.Dispatcher
import okhttp3.Dns
import okhttp3.Protocol
import okhttp3.RequestBody
import okhttp3.internal.connection.RealCall
import okio.AsyncTimeout
import okio.BufferedSink
import okio.buffer`,
  ],
  [
    "orders once",
    /super.onCreate\(\)/,
    `\
    OkHttpClientProvider.setOkHttpClientFactory(OkHttpClientFactory {
      var lastAt = 0L
      OkHttpClientProvider.createClientBuilder().addInterceptor { chain ->
        val call = chain.call() as RealCall
        if (System.currentTimeMillis() - lastAt > 5 * 60_000) call.client.connectionPool.evictAll()
        lastAt = System.currentTimeMillis()
        val request = chain.request()
        val bodyOnce = request.body?.let { body ->
          object : RequestBody() {
            override fun contentType() = body.contentType()
            override fun contentLength() = body.contentLength()
            override fun isOneShot() = true
            override fun writeTo(sink: BufferedSink) {
              val connection = call.connection
              val isShared = connection?.protocol() == Protocol.HTTP_2
              if (!isShared || contentLength() in 0..65535) return body.writeTo(sink)
              connection?.socket()?.sendBufferSize = 65536
              val limit = object : AsyncTimeout() {
                override fun timedOut() { connection?.cancel() }
              }
              limit.timeout(30, TimeUnit.SECONDS)
              limit.sink(sink).buffer().apply(body::writeTo).emit()
              connection?.socket()?.sendBufferSize = 81920
            }
          }
        }
        chain.proceed(request.newBuilder().method(request.method, bodyOnce).build())
      }
        .pingInterval(20, TimeUnit.SECONDS)
        .connectTimeout(10, TimeUnit.SECONDS)
        .dns(object : Dns {
          override fun lookup(hostname: String) =
            Dns.SYSTEM.lookup(hostname).sortedBy { it is Inet6Address }
        })
        .dispatcher(Dispatcher().apply { maxRequestsPerHost = maxRequests })
        .build()
    })`,
  ],
]);

/** As Swift packages each of its libraries would have a copy of its own, and pushes might never come. */
const withOneFirebase = withCode(withPodfile, "#", [
  ["one Firebase", /^prepare_react_native_project!$/, "$RNFirebaseDisableSPM = true"],
]);

/** It adds a step that fails without Firebase's file. A pod that the Podfile itself names comes without steps. */
const withIdleCrashlytics = withCode(withPodfile, "#", [
  [
    "idle Crashlytics",
    /^ *use_expo_modules!$/,
    `\
  pod "RNFBCrashlytics", :path => "../node_modules/@react-native-firebase/crashlytics" \\
    if Dir[File.join(__dir__, "*/GoogleService-Info.plist")].empty?`,
  ],
]);

/** Expo's Swift code doesn't find React Native's bridge by itself. Branch's plugin looks for a comment there. */
const withBridge = (config: ExpoConfig) =>
  withFinalizedMod(config, [
    "ios",
    (changed) => {
      const { projectRoot, projectName } = changed.modRequest;
      const folder = IOSConfig.Paths.getSourceRoot(projectRoot);
      const file = `${folder}/${projectName}-Bridging-Header.h`;
      writeFileSync(file, "//\n#import <React/RCTBridge.h>\n");
      return changed;
    },
  ]);

/** Expo asks for the key window, and iPads may have none since apps have scenes. */
const withWindowOfScene = withCode(withAppDelegate, "//", [
  [
    "window of scene",
    /^ *reactNativeFactory = factory$/,
    `\
    let name = #selector(getter: UIApplication.keyWindow)
    if let getter = class_getInstanceMethod(UIApplication.self, name) {
      typealias Getter = @convention(c) (UIApplication, Selector) -> UIWindow?
      let original = unsafeBitCast(method_getImplementation(getter), to: Getter.self)
      let keyWindow: @convention(block) (UIApplication) -> UIWindow? = { [weak self] in
        original($0, name) ?? self?.window
      }
      method_setImplementation(getter, imp_implementationWithBlock(keyWindow))
    }`,
  ],
]);
