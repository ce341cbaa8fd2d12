import type { LocationPreference } from "#/domain/records/booking";

/** What a location ordered last time, some of it for each role. The next order starts with it. */
export type Preferences = {
  onsiteContactId?: number | null;
  attireId?: number | null;
  memo?: string;
};

const keysFor = (role: number) => ({
  onsiteContactId: "booking:onsite_contact",
  attireId: `booking:role:${role}:attire`,
  memo: `booking:role:${role}:memo`,
});

export function readPreferences(held: readonly LocationPreference[], role = 0): Preferences {
  const keys = keysFor(role);
  const find = (wanted: string) => held.find(({ key }) => key === wanted)?.value;
  return {
    onsiteContactId: Number(find(keys.onsiteContactId)) || null,
    attireId: Number(find(keys.attireId)) || null,
    memo: find(keys.memo) ?? "",
  };
}

/** Leaves out what was not chosen. */
export function writePreferences(role: number, chosen: Preferences) {
  const keys = keysFor(role);
  const entries = (["onsiteContactId", "attireId", "memo"] as const).flatMap((name) => {
    const value = chosen[name];
    return value ? [[keys[name], value] as const] : [];
  });
  return Object.fromEntries(entries);
}
