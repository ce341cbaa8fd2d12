/*
 * Generates the native iOS and Android projects in a temporary copy of the app and searches the
 * written files for the texts they must hold. Each pass goes through `findMissing`, which writes
 * the settings, runs the prebuild and returns one line for each text it can't find. A last pass
 * gives incomplete Facebook settings and expects a refusal. The passes share one copy, so they
 * must run one after another, and the exit code is 1 as soon as anything was collected.
 */
import { spawnSync } from "node:child_process";
import {
  cpSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { expo, quiet } from "../steps.mjs";
import { release } from "./release.mjs";

/**
 * Writes the native projects that the apps build from, and looks for what no bundle can hold: a release
 * of the worker app with made-up keys, and the business app without any, as for a simulator.
 */

const workerRelease = {
  ...release,
  APP: "worker",
  ANDROID_GOOGLE_MAPS_API_KEY: "key-of-android-maps",
  BRANCH: "key-of-branch",
  BRAZE_ANDROID: "key-of-android-braze",
  BRAZE_IOS: "key-of-ios-braze",
  BUILD_NUMBER: "12",
  FACEBOOK: "123",
  FACEBOOK_CLIENT_TOKEN: "token",
  FIREBASE: "firebase",
  IOS_GOOGLE_MAPS_API_KEY: "key-of-ios-maps",
  LINK_HOST: "links.kelvo.test",
  UPDATES_CERTIFICATE: "certificate.pem",
  UPDATES_URL: "https://updates.kelvo.test/",
  VERSION: "1.2.0",
};

/** In each file, with IOS for the folder of the app's own files. */
const inRelease = {
  "ios/app.config": ['"version":"1.2.0"', '"API_URL":"https://kelvo.test/api/"'],
  "ios/fingerprint": [""],
  "IOS/Info.plist": [
    "<key>CFBundleVersion</key><string>12</string>",
    "<key>live</key><string>key-of-branch</string>",
    "<key>ApiKey</key><string>key-of-ios-braze</string>",
    "<string>comgooglemaps</string>",
    "<key>NSUserTrackingUsageDescription</key>",
    "<key>NSMotionUsageDescription</key>",
    "<key>NSPhotoLibraryAddUsageDescription</key>",
    "<key>CFBundleLocalizations</key><array><string>en</string><string>es</string></array>",
    "<string>EXExpoAppSceneDelegate</string>",
  ],
  // Before the script runs, so that a tapped campaign finds it.
  "android/app/src/main/res/values/braze.xml": ['name="com_braze_api_key">key-of-android-braze<'],
  "IOS/APP.entitlements": ["<string>applinks:links.kelvo.test</string>", "production"],
  "IOS/AppDelegate.swift": [
    "FirebaseApp.configure()",
    'provideAPIKey("key-of-ios-maps")',
    "original($0, name) ?? self?.window",
  ],
  "IOS/GoogleService-Info.plist": ["firebase-of-ios"],
  "ios/Podfile.properties.json": ['"ios.useFrameworks": "static"'],
  "android/app/src/main/AndroidManifest.xml": [
    '<intent-filter android:autoVerify="true"',
    '<data android:scheme="https" android:host="links.kelvo.test"/>',
    'android:name="io.branch.sdk.BranchKey" android:value="key-of-branch"',
    'android:value="key-of-android-maps"',
    'ReactNativeFirebaseMessagingService" tools:node="remove"/>',
    'PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY" android:value="true"/>',
    '<uses-permission android:name="android.permission.SYSTEM_ALERT_WINDOW" tools:node="remove"/>',
  ],
  "android/app/src/main/java/com/kelvo/work/MainActivity.kt": [
    "isFromHistory) setIntent(Intent(Intent.ACTION_MAIN))",
    "ExpoNotificationLifecycleListener().onNewIntent(intent)",
    "if (isChangingConfigurations) reactHost?.onHostDestroy(this)",
  ],
  "android/app/src/main/java/com/kelvo/work/MainApplication.kt": [
    "override fun isOneShot() = true",
    ".pingInterval(20, TimeUnit.SECONDS)",
    "override fun fixFindShadowNodeByTagRaceCondition() = true",
  ],
  "android/app/google-services.json": ["firebase-of-android"],
  "android/gradle.properties": ["org.gradle.jvmargs=-Xmx4096m"],
  "android/app/build.gradle": [
    "versionCode 12",
    "com.google.gms.google-services",
    "com.google.firebase.crashlytics",
  ],
};

/**
 * Paths follow the same pattern as in `inRelease`. This pass sets no LINK_HOST, so the links have
 * to name link.example.com instead.
 */
const onSimulator = {
  "ios/app.config": ['"SERVICE_KEYS":{}'],
  "IOS/APP.entitlements": ["<string>applinks:link.example.com</string>", "development"],
  "android/app/src/main/AndroidManifest.xml": [
    'android:host="link.example.com"',
    // Two libraries name one, and Gradle wants to know whose counts.
    'default_notification_color" android:resource="@color/notification_icon_color" tools:replace=',
  ],
  "android/app/src/main/res/values/styles.xml": [
    '<item name="android:windowBackground">@color/iconBackground</item>',
    '<item name="android:useBoundsForWidth" tools:targetApi="35">false</item>',
  ],
  "ios/APP.xcodeproj/project.pbxproj": ["DEVELOPMENT_TEAM = none"],
  "IOS/APP-Bridging-Header.h": ["#import <React/RCTBridge.h>"],
  "ios/Podfile": ["$RNFirebaseDisableSPM = true", 'pod "RNFBCrashlytics"'],
  // Without it Braze would start by itself, and end an app that has no key.
  "android/app/src/main/res/values/braze.xml": ["com_braze_enable_delayed_initialization"],
};

// In a copy, since it writes into the project.
const copy = mkdtempSync(join(tmpdir(), "native-"));
/**
 * Paths are relative to the working directory, so the script has to start in the project's root.
 * If the app's config begins to read something else, it must be added here, or the prebuild won't
 * find it in the copy.
 */
const needed = [
  "app.config.ts",
  "native.config.ts",
  "assets",
  "package.json",
  "src",
  "tsconfig.json",
];
for (const path of needed) {
  cpSync(path, join(copy, path), { recursive: true });
}
// The target is made absolute, since a relative one would be looked up from the copy's own folder.
symlinkSync(resolve("node_modules"), join(copy, "node_modules"));
mkdirSync(join(copy, "firebase"));
// Only a marker matters in these two files: the checks look for "firebase-of-ios" and
// "firebase-of-android" where the prebuild puts them. FIREBASE in `workerRelease` has the name of
// this folder.
writeFileSync(
  join(copy, "firebase/GoogleService-Info.plist"),
  "<plist><dict><key>GOOGLE_APP_ID</key><string>firebase-of-ios</string></dict></plist>",
);
writeFileSync(join(copy, "firebase/google-services.json"), "firebase-of-android");
// UPDATES_CERTIFICATE names this file.
writeFileSync(join(copy, "certificate.pem"), "certificate");

/**
 * Returns an empty list when all expected texts are there. A failed prebuild doesn't throw: its
 * whole output comes back as the only entry, which the check for the refusal relies on.
 */
function findMissing(settings, expected) {
  const lines = Object.entries(settings).map((setting) => setting.join("="));
  // Replaces the file of the pass before, so no setting is carried over. A line looks like
  // BUILD_NUMBER=12.
  writeFileSync(join(copy, ".env.local"), lines.join("\n"));
  // EXPO_NO_DOTENV comes after `quiet`, so that its value here wins and Expo reads the file just
  // written.
  const env = { ...process.env, ...quiet, EXPO_NO_DOTENV: "0", CI: "1" };
  const run = (...args) => spawnSync(process.execPath, args, { cwd: copy, env, encoding: "utf8" });
  const { status, stdout, stderr } = run(...expo("prebuild", "--no-install", "--clean"));
  if (status !== 0) return [`${stdout}${stderr}`];
  // Xcode and Gradle do so at each build. The app reads its settings from there, and which scripts fit it.
  run("node_modules/expo-constants/scripts/getAppConfig.js", ".", "ios");
  const resources = "node_modules/expo-updates/utils/build/createUpdatesResources.js";
  run(resources, "ios", copy, "ios", "only-fingerprint");

  // The project is named after the app, and the two apps differ, so the name is read from the disk
  // after each prebuild.
  const project = readdirSync(join(copy, "ios")).find((name) => name.endsWith(".xcodeproj"));
  const app = project.replace(".xcodeproj", "");
  return Object.entries(expected).flatMap(([name, texts]) => {
    // With an app called Sample, "IOS/APP.entitlements" becomes "ios/Sample/Sample.entitlements".
    // Case matters: "android/app" stays as it is.
    const path = name.replace("IOS", `ios/${app}`).replace("APP", app);
    // Drops the white space between tags, so that a key and its value on two lines still match
    // "<key>live</key><string>key-of-branch</string>". Spaces within a tag or a text stay.
    const file = readFileSync(join(copy, path), "utf8").replace(/>\s+</g, "><");
    return texts.filter((text) => !file.includes(text)).map((text) => `${path} lacks ${text}`);
  });
}

const missing = [
  ...findMissing(workerRelease, inRelease),
  ...findMissing({ APP: "business", BRANCH: "", FIREBASE: "" }, onSimulator),
];
/**
 * Nothing is expected of the files, so only the output of a failed prebuild can come back. It has
 * to name the missing token: a prebuild that succeeds, or fails for another reason, is reported
 * too.
 */
const refusal = findMissing({ FACEBOOK: "123" }, {}).join();
if (!refusal.includes("FACEBOOK_CLIENT_TOKEN")) missing.push("FACEBOOK alone is taken");
// Has to come before `process.exit`, which ends the script at once. Of node_modules it removes
// just the link.
rmSync(copy, { recursive: true, force: true });
for (const one of missing) console.error(one);
process.exit(missing.length > 0 ? 1 : 0);
