/** Reads this from the page address and removes it there, so that a reload doesn't bring it again. */
export function takeFromAddress(name: string): string | null {
  const url = new URL(location.href);
  const value = url.searchParams.get(name);
  url.searchParams.delete(name);
  if (value !== null) history.replaceState(null, "", url);
  return value;
}
