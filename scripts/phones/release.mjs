/** What no release of either app may lack. All of it is made up. */
const names = [
  "BOOK_ANDROID_GOOGLE_GEOCODER_API_KEY",
  "BOOK_FEEDBACK_EMAIL",
  "BOOK_IOS_GOOGLE_GEOCODER_API_KEY",
  "CUSTOMER_SUPPORT_PHONE_NUMBER",
  "LINK_HOST",
  "PAYROLL_EMAIL",
  "PAYROLL_PHONE_NUMBER",
  "PLAID_ENV",
  "PLAID_PUBLIC_KEY",
  "SALES_EMAIL",
  "STREAM_API_ID",
  "STREAM_API_KEY",
  "TEST_LINK_HOST",
  "WORKER_CONTACT",
  "WORK_ANDROID_GOOGLE_GEOCODER_API_KEY",
  "WORK_DISTANCE_FILTER_ANDROID_GOOGLE_GEOCODER_API_KEY",
  "WORK_DISTANCE_FILTER_IOS_GOOGLE_GEOCODER_API_KEY",
  "WORK_FEEDBACK_EMAIL",
  "WORK_IOS_GOOGLE_GEOCODER_API_KEY",
];
/**
 * Each name yields a value of its own, so one setting can't pass for another: PLAID_ENV becomes
 * "plaid_env.kelvo.test". Whoever spreads this can override single values afterwards, as
 * `workerRelease` does with LINK_HOST.
 */
export const release = {
  BUILD: "Live",
  SERVER_URL: "https://kelvo.test/",
  ...Object.fromEntries(names.map((name) => [name, `${name.toLowerCase()}.kelvo.test`])),
};
