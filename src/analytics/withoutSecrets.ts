/** The links of an impersonation and of a password reset carry the key to somebody's account. */
export function withoutSecrets(params: Record<string, unknown>) {
  const isSecret = ([name, value]: [string, unknown]) =>
    /(^|[?&])(token|c)=/.test(`${name}=${value}`);
  return Object.fromEntries(Object.entries(params).filter((param) => !isSecret(param)));
}

/** Nobody asked the people who vouch for a user: their names, phones and words stay out of reports. */
export const withoutTexts = (reference: object) =>
  Object.fromEntries(Object.entries(reference).filter(([, value]) => typeof value !== "string"));

/** Whole records pass through the reports, and one of them may be a form. */
export const withoutPasswords = <Record extends object>(record: Record): Record =>
  JSON.parse(JSON.stringify(record, (name, value) => (/password/i.test(name) ? "" : value)));
