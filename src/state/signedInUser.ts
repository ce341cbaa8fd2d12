import type { OrgUser } from "#/domain/records/organization";
import type { User } from "#/domain/records/user";
import { isProApp } from "#/platform/build/client";
import { getStored } from "./session";

/** Who was signed in when the app last ran, as stored on the device. */
export async function getSignedInUser(): Promise<User | OrgUser | null> {
  if (!isProApp) return getStored<OrgUser>("user");
  const users = await getStored<Record<string, User>>("user");
  return Object.values(users ?? {})[0] ?? null;
}
