/** The links of an impersonation and of a password reset carry the key to somebody's account. */
export function withoutSecrets(params: Record<string, unknown>) {
  const isSecret = ([name, value]: [string, unknown]) =>
    /(^|[?&])(token|c)=/.test(`${name}=${value}`);
  return Object.fromEntries(Object.entries(params).filter((param) => !isSecret(param)));
}
