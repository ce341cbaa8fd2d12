/*
 * Turns what people do into messages for several services and keeps track of whom they are about:
 * a user id or, failing that, an anonymous one. That identity lives in module variables, which
 * `identify` and `reset` change one after another on the `ready` chain that begins with `start`.
 * `track` and `screen` add nothing to the chain. They wait for it as it stands when they are
 * called, so a report belongs to whoever is known at that point in the order of calls.
 */
import { appInfo } from "#/platform/build/appInfo";
import { type BranchParams, getReferringParams, onBranchSession } from "#/platform/links/branch";
import type { Facts } from "#/platform/services/messages";
import { tell } from "#/platform/services/tell";
import { whenIdle } from "#/platform/startUp/whenIdle";
import { getImpersonationDetails } from "#/state/session";
import { getSignedInUser } from "#/state/signedInUser";
import { getContext } from "./context";
import { createId } from "./createId";
import { withoutPasswords, withoutSecrets, withoutTexts } from "./withoutSecrets";

type Person = { id?: number | string | null; userReferences?: object[] | null } & Facts;

/** Segment passes everything on, except to the service that is told directly. */
const integrations = { All: true, Amplitude: false };

let userId: string | null = null;
let anonymousId = createId();
let branchParams: BranchParams = {};
/** Set while a staff member acts as the user. */
let impersonation: { impersonatorId?: number } = {};

async function start() {
  await whenIdle();
  try {
    onBranchSession((params) => {
      branchParams = withoutSecrets(params);
    });
    const { anonymous_id: known } = await getReferringParams();
    // The id from the link replaces the random one before anything is reported under it.
    if (typeof known === "string") anonymousId = known;
  } catch (failure) {
    console.error("Error retrieving branch data", failure);
  }
  tell("branch device", { anonymousId });
  const user = await getSignedInUser();
  // A user found here counts as known, so the next `identify` sends no alias.
  userId ??= user?.id ? String(user.id) : null;
}

/** Reports wait until it is known who they are about. */
let ready: Promise<void> | undefined;

function whenReady(step: () => void | Promise<void>) {
  // Each step is chained to the one before, and the catch leaves the chain resolved, so a failed
  // step is logged and later ones still run.
  ready = (ready ?? start()).then(step).catch(console.error);
}

/** Who a report is about. */
const who = () => (userId ? { userId } : { anonymousId });

async function identify(user: Person) {
  // Read before `userId` is overwritten: the alias is sent only on the change from nobody to
  // somebody. Identifying 7 twice sends it once.
  const wasKnown = userId !== null;
  userId = user.id ? String(user.id) : null;
  impersonation = {};
  const details = await getImpersonationDetails();
  // Compared as strings, since `userId` is one: a stored 7 matches "7", and details that belong to
  // another user are ignored.
  if (details && String(details.userId) === userId) {
    impersonation = { impersonatorId: details.impersonatorUserId };
  }
  const { context, userAgent } = await getContext();
  const traits = traitsOf(user);
  const id = userId ?? anonymousId;
  if (userId && !wasKnown) tell("segment alias", { previousId: anonymousId, userId });
  tell("amplitude identify", {
    userId,
    properties: { ...(userId ? {} : { anonymousId }), ...traits, ...context, userAgent },
  });
  tell("segment identify", {
    ...(userId && { userId }),
    anonymousId,
    cleanedTraits: traits,
    context: { ...context, userAgent },
    appVersion: appInfo.version,
    integrations,
  });
  tell("heap identify", { id });
  tell("branch identify", { id });
  tell("facebook identify", { id, traits });
}

/** Nobody's worker record leaves the app this way, and no token. */
function traitsOf({ token, deprecatedAddress, userReferences, ...user }: Person): Facts {
  const references = userReferences && { userReferences: userReferences.map(withoutTexts) };
  // The order matters: link parameters override user fields of the same name, and the empty
  // `worker` comes last so that neither source can bring one back.
  return withoutPasswords({ ...user, ...references, ...branchParams, worker: {} });
}

async function report(event: string, facts: Facts, screen?: string) {
  const properties = withoutPasswords(facts);
  ready ??= start();
  await ready;
  // A sign-out is reported just before the user is forgotten.
  const about = who();
  // `about` is taken before this wait, as a `reset` may run during it.
  const { context, userAgent } = await getContext();
  tell("amplitude track", {
    event,
    properties: { ...about, ...impersonation, ...properties, ...context, userAgent },
  });
  const message = {
    ...about,
    anonymousId,
    ...impersonation,
    properties,
    context: { ...context, userAgent },
    appVersion: appInfo.version,
    integrations,
  };
  if (screen) tell("segment screen", { ...message, name: screen });
  else tell("segment track", { ...message, event });
  tell("facebook track", { event, properties: JSON.stringify(properties) });
  tell("braze track", { event, properties });
}

/** Every report of both apps about what people do. Nothing waits for it. */
export const KelvoAnalytics = {
  identify(user: Person) {
    whenReady(() => identify(user));
  },
  track: (event: string, properties: Facts = {}) => void report(event, properties),
  screen: (name: string, properties: Facts = {}) => void report(`viewed ${name}`, properties, name),
  /** Forgets the user. The next reports are anonymous. */
  reset() {
    whenReady(() => {
      userId = null;
      tell("segment reset", {});
    });
  },
};
