/*
 * Flattens a user and its worker part into the few fields of the login record, which `setUserData`
 * later lays over the state in `me`.
 */
import type { User } from "#/domain/records/user";

/** The short record of the signed-in worker that the device keeps for the next start. */
export type LoginRecord = {
  id: number | null;
  isLoggedIn: true;
  loginError: null;
  w9Verified: boolean | null;
  approved: boolean | null;
  fthEligibility: boolean | null;
  archived: boolean | null;
  termsAccepted: boolean | null;
  phone: string | null;
};

/**
 * Missing values become null, not `undefined`, so each key is present. Note that `archived` is
 * read from `workerArchived`.
 */
export function loginRecordOf(user: User | undefined): LoginRecord {
  const worker = user?.worker;
  return {
    id: user?.id ?? null,
    isLoggedIn: true,
    loginError: null,
    w9Verified: worker?.w9Verified ?? null,
    approved: worker?.approved ?? null,
    fthEligibility: worker?.fthEligibility ?? null,
    archived: worker?.workerArchived ?? null,
    termsAccepted: worker?.termsAccepted ?? null,
    phone: user?.phone ?? null,
  };
}
