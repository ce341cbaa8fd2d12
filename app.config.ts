import { existsSync } from "node:fs";
import type { ExpoConfig } from "expo/config";
import type { BuildExtra } from "./src/platform/build/configuration";

/**
 * `APP=business` builds the business app, anything else the worker app. The environment names the
 * servers; without it the apps use the sandbox that `npm start` runs on this machine. `docs/release.md`
 * says what a release needs.
 */

// Not all that reads this file during a build has looked there.
const local = `${__dirname}/.env.local`;
if (process.env.EXPO_NO_DOTENV !== "1" && existsSync(local)) process.loadEnvFile(local);

const variants = {
  worker: { app: "DeroDoveri", name: "Kelvo for Pros", id: "com.kelvo.work", color: "#11813E" },
  business: { app: "ZoroZuzeze", name: "Kelvo Business", id: "com.kelvo.book", color: "#E9F3EF" },
};
const variantName = process.env.APP === "business" ? "business" : "worker";
const variant = variants[variantName];

const { env } = process;
const build = (env.BUILD as BuildExtra["build"]) ?? "Development";

/** An address to which paths are added. */
const readBase = (name: string, otherwise: string) => (env[name] ?? otherwise).replace(/\/?$/, "/");
const server = readBase("SERVER_URL", "http://localhost:8080/");
const google = "https://maps.googleapis.com/";

/** Links on these hosts open the app. */
const linkHosts = [
  env.LINK_HOST ?? "link.example.com",
  env.TEST_LINK_HOST ?? "test.link.example.com",
] as const;

const extra: BuildExtra = {
  app: variant.app,
  build,
  server,
  settings: {
    ENV: env.ENV ?? "",
    API_URL: readBase("API_URL", `${server}api/`),
    EXPERIMENTS_URL: readBase("EXPERIMENTS_URL", `${server}experiments/`),
    LOCATION_SERVICE_URL: readBase("LOCATION_SERVICE_URL", `${server}location/`),
    CHAT_SERVICE_URL: readBase("CHAT_SERVICE_URL", `${server}chat/`),
    USES_SANDBOX_CHAT: build === "Development" && !env.CHAT_SERVICE_URL,
    GOOGLE_MAPS_URL: readBase("GOOGLE_MAPS_URL", build === "Development" ? server : google),
    WORK_IOS_GOOGLE_GEOCODER_API_KEY: env.WORK_IOS_GOOGLE_GEOCODER_API_KEY,
    WORK_ANDROID_GOOGLE_GEOCODER_API_KEY: env.WORK_ANDROID_GOOGLE_GEOCODER_API_KEY,
    WORK_DISTANCE_FILTER_IOS_GOOGLE_GEOCODER_API_KEY:
      env.WORK_DISTANCE_FILTER_IOS_GOOGLE_GEOCODER_API_KEY,
    WORK_DISTANCE_FILTER_ANDROID_GOOGLE_GEOCODER_API_KEY:
      env.WORK_DISTANCE_FILTER_ANDROID_GOOGLE_GEOCODER_API_KEY,
    BOOK_IOS_GOOGLE_GEOCODER_API_KEY: env.BOOK_IOS_GOOGLE_GEOCODER_API_KEY,
    BOOK_ANDROID_GOOGLE_GEOCODER_API_KEY: env.BOOK_ANDROID_GOOGLE_GEOCODER_API_KEY,
    // With a key the feed is the hosted service's, else the sandbox's.
    FEED_SERVICE_URL: env.STREAM_API_KEY ? "" : `${server}feed/`,
    STREAM_API_KEY: env.STREAM_API_KEY ?? "sandbox",
    STREAM_API_ID: env.STREAM_API_ID ?? "sandbox",
    WORKER_CONTACT: env.WORKER_CONTACT ?? "+14155550100",
    CUSTOMER_SUPPORT_PHONE_NUMBER: env.CUSTOMER_SUPPORT_PHONE_NUMBER ?? "+14155550099",
    PAYMENT_STATEMENT_URL: env.PAYMENT_STATEMENT_URL ?? `${server}outside/help/payments/`,
    FAQ_URL: env.FAQ_URL ?? `${server}outside/help/`,
    HIRING_FORM_URL: env.HIRING_FORM_URL ?? `${server}outside/hiring/`,
    GROUPS_FEEDBACK_SURVEY_URL: env.GROUPS_FEEDBACK_SURVEY_URL ?? `${server}outside/groups-survey/`,
    PAYROLL_PHONE_NUMBER: env.PAYROLL_PHONE_NUMBER ?? "(415) 555-0199",
    PAYROLL_EMAIL: env.PAYROLL_EMAIL ?? "payroll@example.com",
    SALES_EMAIL: env.SALES_EMAIL ?? "sales@example.com",
    PRIVACY_POLICY_URL: env.PRIVACY_POLICY_URL ?? `${server}outside/terms.pdf`,
    RECRUITING_AGREEMENT_URL: env.RECRUITING_AGREEMENT_URL ?? `${server}outside/agreement/`,
    OPERATOR_AGREEMENT_URL: env.OPERATOR_AGREEMENT_URL ?? `${server}outside/agreement/`,
    WEBSITE_URL: env.WEBSITE_URL ?? `${server}outside`,
    WORKER_HELP_URL: env.WORKER_HELP_URL ?? `${server}outside/help/payments/`,
    OAI_URL: env.OAI_URL ?? `${server}outside/terms.pdf`,
    CUSTOMER_HELP_URL: env.CUSTOMER_HELP_URL ?? `${server}outside/help/customers/`,
    SERVICE_FEE_ARTICLE_URL: env.SERVICE_FEE_ARTICLE_URL ?? `${server}outside/help/service-fees/`,
    PLAID_LINK_URL: env.PLAID_LINK_URL ?? `${server}outside/bank-link/`,
    PLAID_PUBLIC_KEY: env.PLAID_PUBLIC_KEY ?? "sandbox",
    PLAID_ENV: env.PLAID_ENV ?? "sandbox",
    NEW_APP_URL: env.NEW_APP_URL ?? `${server}outside/store/`,
    PRO_SIGN_UP_URL: env.PRO_SIGN_UP_URL ?? `${server}worker/`,
    WORK_FEEDBACK_EMAIL: env.WORK_FEEDBACK_EMAIL ?? "pros@example.com",
    BOOK_FEEDBACK_EMAIL: env.BOOK_FEEDBACK_EMAIL ?? "businesses@example.com",
    ORIENTATION_VIDEO_URL: env.ORIENTATION_VIDEO_URL ?? `${server}outside/orientation.mp4`,
    ORIENTATION_VIDEO_URL_ES:
      env.ORIENTATION_VIDEO_URL_ES ?? `${server}outside/orientation-esp.mp4`,
    DEACTIVATION_POLICY_URL: env.DEACTIVATION_POLICY_URL ?? `${server}outside/deactivation/`,
    DEACTIVATION_POLICY_URL_ES:
      env.DEACTIVATION_POLICY_URL_ES ?? `${server}outside/deactivation-esp/`,
    RECRUITICS_BASE_URL: env.RECRUITICS_BASE_URL ?? `${server}pixel.gif?event=apply`,
    LINK_HOST: linkHosts[0],
    TEST_LINK_HOST: linkHosts[1],
    SERVICE_KEYS: {
      AMPLITUDE_IOS: env.AMPLITUDE_IOS,
      AMPLITUDE_ANDROID: env.AMPLITUDE_ANDROID,
      SEGMENT_IOS: env.SEGMENT_IOS,
      SEGMENT_ANDROID: env.SEGMENT_ANDROID,
      BRANCH: env.BRANCH || undefined,
      BRAZE_IOS: env.BRAZE_IOS,
      BRAZE_ANDROID: env.BRAZE_ANDROID,
      BUGSNAG: env.BUGSNAG,
      FACEBOOK: env.FACEBOOK,
      FIREBASE: env.FIREBASE || undefined,
      UXCAM: env.UXCAM,
      WORK_GOOGLE_API_CLIENT_ID: env.WORK_GOOGLE_API_CLIENT_ID,
    },
  },
};

/**
 * A release that forgets an address would hand its users' sessions to whatever listens on their phone, and
 * without the right number a Pro who can't clock in would call nobody.
 */
function requireSettings() {
  // It has none of its own: with a key the feed knows its address.
  const { FEED_SERVICE_URL, ...settings } = extra.settings;
  const isMadeUp = (value: string) => /example\.com|^sandbox$|555-?0[01]\d\d$/.test(value);
  const missing = Object.entries(settings).flatMap(([name, value]) =>
    typeof value === "string" &&
    (value.startsWith("http:") || (env[name] === undefined && isMadeUp(value)))
      ? name
      : [],
  );
  // The business app also looks for the workplaces of its people.
  const uses = variantName === "worker" ? ["WORK", "WORK_DISTANCE_FILTER"] : ["BOOK", "WORK"];
  const keys = uses.flatMap((use) =>
    ["IOS", "ANDROID"].map((os) => `${use}_${os}_GOOGLE_GEOCODER_API_KEY`),
  );
  if (settings.GOOGLE_MAPS_URL === google) missing.push(...keys.filter((name) => !env[name]));
  if (missing.length === 0) return;
  throw new Error(
    `BUILD=${build} needs its own values, https addresses too: ${missing.join(", ")}`,
  );
}
if (build !== "Development") requireSettings();

type Plugins = NonNullable<ExpoConfig["plugins"]>;

/** What libraries need in the native projects, whether their service has a key or not. */
const libraries: Plugins = [
  ["expo-secure-store", { faceIDPermission: false }],
  [
    "expo-location",
    {
      locationWhenInUsePermission:
        "Kelvo shows how far gigs are, confirms that you are there when you clock in, and shows the restaurant where you are around your gigs.",
      locationAlwaysPermission: false,
      locationAlwaysAndWhenInUsePermission: false,
      // Nobody is asked. But the library could, and Apple wants to read why.
      motionUsagePermission: "Kelvo doesn't use your motion, only your location.",
    },
  ],
  [
    "expo-contacts",
    {
      contactsPermission:
        "Kelvo lets you choose references and friends to invite. Only if you agreed, it sends your contacts to its servers to find people you know.",
    },
  ],
  [
    "expo-image-picker",
    {
      cameraPermission:
        "Kelvo uses the camera for photos that you add, such as your profile photo.",
      photosPermission: "Kelvo adds photos that you choose, such as your profile photo.",
      microphonePermission: false,
    },
  ],
  [
    "expo-notifications",
    {
      icon: "./assets/icons/notification.png",
      color: "#11813E",
      mode: build === "Development" ? "development" : "production",
    },
  ],
  // Only after the one above does it settle which of both gives notifications their color.
  "@react-native-firebase/messaging",
  // Firebase's libraries for iPhones want frameworks: static ones, since Google's map is one. What links it
  // can't be a framework at all. Without scenes an app that Xcode 27 has built ends at its start.
  [
    "expo-build-properties",
    {
      ios: {
        useFrameworks: "static",
        forceStaticLinking: ["react-native-maps"],
        enableSceneSupport: true,
      },
    },
  ],
  // A tapped campaign opens its link, as if the link had been tapped. For that Braze must start before the
  // script runs, and without a key it never starts.
  [
    "@braze/expo-plugin",
    {
      androidHandlePushDeepLinksAutomatically: true,
      iosApiKey: env.BRAZE_IOS,
      androidApiKey: env.BRAZE_ANDROID,
      baseUrl:
        (env.BRAZE_IOS || env.BRAZE_ANDROID) && (env.BRAZE_ENDPOINT ?? "sdk.iad-01.braze.com"),
    },
  ],
  [
    "react-native-maps",
    {
      // Without any key Android's map ends the app, and iPhones don't get Google's map at all.
      iosGoogleMapsApiKey: env.IOS_GOOGLE_MAPS_API_KEY ?? "none",
      androidGoogleMapsApiKey: env.ANDROID_GOOGLE_MAPS_API_KEY ?? "none",
    },
  ],
];

/** What the hosted services with a key need there. */
function services(): Plugins {
  const { FACEBOOK: appID, FACEBOOK_CLIENT_TOKEN: clientToken, WORK_GOOGLE_API_CLIENT_ID } = env;
  const { name: displayName } = variant;
  const plugins: Plugins = [];
  if (appID) {
    // Facebook's library ends the app without it.
    if (!clientToken) throw new Error("FACEBOOK needs FACEBOOK_CLIENT_TOKEN.");
    const scheme = `fb${appID}`;
    const facebook = {
      appID,
      clientToken,
      displayName,
      scheme,
      isAutoInitEnabled: true,
      iosUserTrackingPermission:
        "On an iPhone, Facebook signs you in only if you allow this. It gets your email, name and phone number.",
    };
    plugins.push(["react-native-fbsdk-next", facebook]);
  }
  if (WORK_GOOGLE_API_CLIENT_ID) {
    const iosUrlScheme = WORK_GOOGLE_API_CLIENT_ID.split(".").reverse().join(".");
    plugins.push(["@react-native-google-signin/google-signin", { iosUrlScheme }]);
  }
  if (env.BRANCH) {
    const branch = { apiKey: env.BRANCH, iosUniversalLinkDomains: linkHosts };
    plugins.push(["@config-plugins/react-native-branch", branch]);
  }
  if (env.FIREBASE) {
    plugins.push("@react-native-firebase/app");
    plugins.push("@react-native-firebase/crashlytics");
  }
  return plugins;
}

/** Installed apps fetch newer scripts at their start, and run none that we didn't sign. */
function updates(): Pick<ExpoConfig, "updates" | "runtimeVersion"> {
  const { UPDATES_URL: url, UPDATES_CERTIFICATE: codeSigningCertificate } = env;
  if (!url) return {};
  if (!codeSigningCertificate) throw new Error("UPDATES_URL needs UPDATES_CERTIFICATE.");
  const codeSigningMetadata = { keyid: "main", alg: "rsa-v1_5-sha256" } as const;
  return {
    updates: { url, codeSigningCertificate, codeSigningMetadata },
    // Of all native parts: `fingerprint.config.js` says what doesn't count.
    runtimeVersion: { policy: "fingerprint" },
  };
}

const buildNumber = env.BUILD_NUMBER ?? "1";

const config: ExpoConfig = {
  name: variant.name,
  slug: variant.id.replaceAll(".", "-"),
  scheme: variant.id,
  version: env.VERSION ?? "1.0.0",
  orientation: "portrait",
  icon: `./assets/icons/${variantName}.png`,
  ios: {
    bundleIdentifier: variant.id,
    buildNumber,
    // With any team a build for a simulator asks for no certificate. Left empty, Expo looks for one.
    appleTeamId: env.APPLE_TEAM ?? "none",
    userInterfaceStyle: "light",
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
    googleServicesFile: env.FIREBASE ? `${env.FIREBASE}/GoogleService-Info.plist` : undefined,
    infoPlist: {
      // An app can only ask for apps that it names here.
      LSApplicationQueriesSchemes: ["comgooglemaps"],
      // Otherwise what the phone itself draws is English, such as the months of its dates.
      CFBundleLocalizations: ["en", "es"],
      // Whoever keeps a picture of a web page would end the app.
      NSPhotoLibraryAddUsageDescription: "Kelvo adds the pictures that you keep to your photos.",
    },
  },
  android: {
    package: variant.id,
    blockedPermissions: [
      // The address book is only read.
      "android.permission.WRITE_CONTACTS",
      // Only development builds show their errors above other apps.
      "android.permission.SYSTEM_ALERT_WINDOW",
    ],
    versionCode: Number(buildNumber),
    adaptiveIcon: {
      foregroundImage: `./assets/icons/${variantName}-front.png`,
      backgroundColor: variant.color,
    },
    intentFilters: [
      {
        action: "VIEW",
        autoVerify: true,
        category: ["BROWSABLE", "DEFAULT"],
        data: linkHosts.map((host) => ({ scheme: "https", host })),
      },
    ],
    googleServicesFile: env.FIREBASE ? `${env.FIREBASE}/google-services.json` : undefined,
  },
  web: { bundler: "metro", output: "single" },
  plugins: [
    ...libraries,
    ...services(),
    ["./native.config.ts", { hasCampaigns: !!env.BRAZE_ANDROID }],
  ],
  ...updates(),
  extra,
};

export default config;
