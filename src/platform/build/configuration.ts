import Constants from "expo-constants";
import { Linking } from "react-native";

/** Addresses and keys of this build. app.config.ts takes them from the environment. */
export type Settings = {
  /** "dev" makes the business app say so. */
  ENV: string;
  API_URL: string;
  EXPERIMENTS_URL: string;
  LOCATION_SERVICE_URL: string;
  CHAT_SERVICE_URL: string;
  /** The chat of the sandbox stands in for the hosted one. */
  USES_SANDBOX_CHAT: boolean;
  /** Everything that Google's map services answer is below this address. */
  GOOGLE_MAPS_URL: string;
  /** Empty for the feed service's own address. */
  FEED_SERVICE_URL: string;
  STREAM_API_KEY: string;
  STREAM_API_ID: string;
  /** Whom a worker texts from a gig that goes on now. */
  WORKER_CONTACT: string;
  /** Whom a worker texts about a gig that is over, and a business about a shift. */
  CUSTOMER_SUPPORT_PHONE_NUMBER: string;
  /** The help article about payments. */
  PAYMENT_STATEMENT_URL: string;
  /** What workers often ask, in the help centre. */
  FAQ_URL: string;
  /** The questions for those who would take a full-time job. */
  HIRING_FORM_URL: string;
  /** Where members say what they think of the groups. */
  GROUPS_FEEDBACK_SURVEY_URL: string;
  /** The payroll partner, who employs the Pros of W-2 gigs. */
  PAYROLL_PHONE_NUMBER: string;
  PAYROLL_EMAIL: string;
  /** Where a business outside the served markets can ask. */
  SALES_EMAIL: string;
  /** What a business agrees to when it signs up. */
  PRIVACY_POLICY_URL: string;
  RECRUITING_AGREEMENT_URL: string;
  OPERATOR_AGREEMENT_URL: string;
  /** The web site, with "about/" and "pro-agreement/" below it. */
  WEBSITE_URL: string;
  /** The help centre of the Pros, and what their insurance covers. */
  WORKER_HELP_URL: string;
  OAI_URL: string;
  /** The help centre of the businesses. */
  CUSTOMER_HELP_URL: string;
  /** The help article about what a business pays on top of a shift. */
  SERVICE_FEE_ARTICLE_URL: string;
  /** The page on which a business signs in to its bank, and what it needs to know of us. */
  PLAID_LINK_URL: string;
  PLAID_PUBLIC_KEY: string;
  PLAID_ENV: string;
  /** Leads who looks for work to the worker app. */
  PRO_SIGN_UP_URL: string;
  /** Where a business gets the app that takes the place of this one. */
  NEW_APP_URL: string;
  /** Where those can write who don't love the app. */
  WORK_FEEDBACK_EMAIL: string;
  BOOK_FEEDBACK_EMAIL: string;
  /** Shows Pros how the app works, once with Spanish subtitles. */
  ORIENTATION_VIDEO_URL: string;
  ORIENTATION_VIDEO_URL_ES: string;
  DEACTIVATION_POLICY_URL: string;
  DEACTIVATION_POLICY_URL_ES: string;
  /** The conversion pixel of the recruitment advertising; its query already says `event=apply`. */
  RECRUITICS_BASE_URL: string;
  /** Links on these hosts open a screen of the app. */
  LINK_HOST: string;
  TEST_LINK_HOST: string;
  /** The reporting services. One without a key is never loaded. */
  SERVICE_KEYS: Partial<Record<ServiceKey, string>>;
} & Partial<Record<GeocodingKey, string>>;

/** Google wants a key of its own for each use and phone. */
type GeocodingKey =
  `${"WORK" | "WORK_DISTANCE_FILTER" | "BOOK"}_${"IOS" | "ANDROID"}_GOOGLE_GEOCODER_API_KEY`;

type ServiceKey =
  | "AMPLITUDE_IOS"
  | "AMPLITUDE_ANDROID"
  | "SEGMENT_IOS"
  | "SEGMENT_ANDROID"
  | "BRANCH"
  | "BRAZE_IOS"
  | "BRAZE_ANDROID"
  | "BUGSNAG"
  | "FACEBOOK"
  | "FIREBASE"
  | "UXCAM"
  | "WORK_GOOGLE_API_CLIENT_ID";

export type BuildExtra = {
  app: "DeroDoveri" | "ZoroZuzeze" | (string & {});
  build: "Development" | "Staging" | "Live";
  /** Where the sandbox runs. */
  server: string;
  settings: Settings;
};

const extra = Constants.expoConfig?.extra as BuildExtra;

export const Configuration = {
  app: extra.app,
  build: extra.build,
  goToSettings: () => Linking.openSettings(),
  /** Only on Android. Where the location is switched off for all apps, the app's own page can't help. */
  goToLocationSettings: () => Linking.sendIntent("android.settings.LOCATION_SOURCE_SETTINGS"),
};

export const settings: Settings = extra.settings;
