/** The link of an impersonation carries the key to somebody's account. */
export function withoutToken(params: Record<string, unknown>) {
  const isSecret = (value: unknown) => typeof value === "string" && value.includes("token=");
  return Object.fromEntries(
    Object.entries(params).filter(([name, value]) => name !== "token" && !isSecret(value)),
  );
}
