/** What no release of either app may lack. All of it is made up. */
const contacts = [
  "BOOK_FEEDBACK_EMAIL",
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
  "WORK_FEEDBACK_EMAIL",
];
export const release = {
  BUILD: "Live",
  SERVER_URL: "https://kelvo.test/",
  ...Object.fromEntries(contacts.map((name) => [name, `${name.toLowerCase()}.kelvo.test`])),
};
