/*
 * Runs an exported bundle on imitated phones and watches what it draws, sends and reports. The
 * environment is filled with keys first, then the manifest is read, and each check starts a phone
 * of its own from the same code and manifest. The checks run one after another and add to one list
 * of failures, so a broken service doesn't hide the next one. The list is printed at the end and
 * decides the exit code.
 */
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { buildHermesBundleAsync } from "@expo/metro-config/build/serializer/exportHermes.js";
import { getConfig } from "expo/config/index.js";
import { ChatSocket } from "./hostedChat.mjs";
import { startPhone } from "./phone.mjs";
import { release } from "./release.mjs";

/**
 * `node scripts/phones/bundle.mjs FOLDER ios` tries an exported bundle. Phones must be able to compile
 * it, both apps must start, each service that reports must hear what it should, and chat and feed must
 * connect. The keys are made up.
 */

const [, , exported, os] = process.argv;
const folder = join(exported, "_expo/static/js", os);
/**
 * Only the first name is taken, so the folder should hold a single bundle.
 */
const [filename] = readdirSync(folder);
const code = readFileSync(join(folder, filename), "utf8");

/**
 * Not awaited here: it can go on during the checks, and its outcome is read after them.
 */
const compiled = buildHermesBundleAsync({ projectRoot: ".", code, filename });

const keys = ["BRANCH", "FACEBOOK", "FACEBOOK_CLIENT_TOKEN", "FIREBASE", "UXCAM"];
/**
 * For ios this gives names such as SEGMENT_IOS.
 */
const keysOfSystem = ["AMPLITUDE", "BRAZE", "SEGMENT"].map((name) => `${name}_${os.toUpperCase()}`);
// Has to happen before getConfig, so that the configuration can pick up the keys.
for (const name of [...keys, ...keysOfSystem]) process.env[name] = `key-of-${name}`;
process.env.BUGSNAG = "0123456789abcdef0123456789abcdef";
Object.assign(process.env, release, { STREAM_API_KEY: "key-of-feed" });
const manifest = getConfig(".").exp;

/**
 * The id and the email return in the patterns below, so they have to change together.
 */
const user = { id: 7, firstName: "Ana", lastName: "Diaz", email: "ana@example.com" };

/** How each one hears of the user and of what they do. */
const reports = {
  Amplitude: /amplitude\.com.*"user_id":"7".*"acceptOffer"/,
  Branch: /RNBranch\.setIdentity \["7"/,
  "Braze about the user": /BrazeReactBridge\.changeUser \["7"/,
  "Braze about the gig": /BrazeReactBridge\.logCustomEvent \["acceptOffer"/,
  "Bugsnag about what the user got over": /notify\.bugsnag\.com.*"A fault"/,
  Bugsnag: /notify\.bugsnag\.com.*"A crash".*"email":"ana@example.com"/,
  "Bugsnag about a request, without what follows its path":
    /notify\.bugsnag\.com.*"url":"https:\/\/example\.com\/me\/password"/,
  Facebook: /FBAppEventsLogger\.logEvent \["acceptOffer"/,
  Segment:
    /segment\.io.*"acceptOffer","properties":{"gigId":5}.*"Amplitude":false.*"userId":"7".*"KelvoSessionId":\d/,
  UXCam: /RNUxcam\.startWithConfiguration/,
};
/**
 * Kept apart because the second run goes without Firebase and can't expect these two.
 */
const fromFirebase = {
  Crashlytics: /Crashlytics\.setUserId \["7"/,
  "the servers, to send pushes": /token-of-firebase/,
};

/** Waits up to ten seconds. */
async function waitFor(isSo) {
  // Gives up silently after 100 turns of 100 ms, so callers have to ask again whether it came
  // true.
  for (let turn = 0; turn < 100 && !isSo(); turn++) {
    await new Promise((done) => setTimeout(done, 100));
  }
}

/** From the entry of the bundle to the first screen. */
async function startApp(app) {
  const faults = [];
  const reportException = (fault) => faults.push(fault);
  const extra = { ...manifest.extra, app };
  const changes = { ExceptionsManager: { reportException } };
  const { phone, texts, openApp } = startPhone(code, { ...manifest, extra }, changes);
  // If the bundle failed while loading, there is nothing to open; the wait below then ends at once
  // and the fault is thrown.
  if (faults.length === 0) openApp();
  const isDrawn = () => texts.some((text) => /sign in/i.test(text));
  await waitFor(() => faults.length > 0 || isDrawn());
  if (faults.length > 0) throw new Error(faults[0].message);
  if (!isDrawn()) throw new Error(`Nobody can sign in. It says: ${texts.join(", ")}`);
  // Hands a fatal error to the global handler, again on each turn, and is content once the app has
  // passed it on as one that isn't fatal.
  const isOutlived = () => {
    phone.ErrorUtils.getGlobalHandler()(new Error("A crash"), true);
    return faults.some(({ message, isFatal }) => /A crash/.test(message) && !isFatal);
  };
  await waitFor(isOutlived);
  if (!isOutlived()) throw new Error("An error that nobody catches ends it.");
}

/** Whom no report reaches. */
async function findSilent(expected, changes) {
  const { phone, heard, take } = startPhone(code, manifest, changes);
  // The token joins what was heard, where the pattern in fromFirebase looks for it.
  const onFcmToken = (token) => heard.push(token);
  take("startPushes")({ onApnToken() {}, onFcmToken, onOpened() {} });
  take("CrashReporter").init();
  take("identifyWith3rdPartyTools")(user);
  take("KelvoAnalytics").track("acceptOffer", { gigId: 5 });
  take("tell")("uxcam start", {});
  // The pattern for this request wants the quote right after "password", so a report that kept the
  // query doesn't count.
  phone.fetch("https://example.com/me/password?c=secret");
  setTimeout(() => {
    take("reportError")("A fault");
    phone.ErrorUtils.getGlobalHandler()(new Error("A crash"), true);
  }, 100);

  // Computed anew at each call, since heard grows while the services send.
  const silent = () =>
    Object.keys(expected).filter((name) => !heard.some((one) => expected[name].test(one)));
  await waitFor(() => silent().length === 0);
  if (silent().length > 0)
    console.error(heard.filter((one) => /^(warn|error) /.test(one)).join("\n"));
  return silent();
}

async function readChat() {
  const { phone, take, rest } = startPhone(code, manifest);
  phone.WebSocket = ChatSocket;
  // The first attempt is refused the list of conversations and must come back with nothing. The
  // second one, no longer refused, must succeed.
  ChatSocket.refused = "/items/mine";
  if (await take("connectToHostedChat")("token")) throw new Error("It has no conversations.");
  ChatSocket.refused = "";
  const chat = await take("connectToHostedChat")("token");
  const [channel] = (await chat?.getChannels()) ?? [];
  const { messages } = (await channel?.getMessages(1)) ?? {};
  if (messages?.[0]?.body !== "Hi Ana") throw new Error("No message can be read.");
  // From here on the open socket swallows whatever it is sent, so the message below can only be
  // answered on a new connection.
  ChatSocket.deaths += 1;
  rest();
  await channel.send("On my way", {});
}

async function askFeed() {
  const { heard, take } = startPhone(code, manifest);
  // The middle part names user 7, whose timeline is asked for next.
  const feed = await take("connectFeedService")(`e30.${btoa('{"user_id":"7"}')}.signed`);
  // Whether posts come back doesn't matter, so a failure is ignored. What counts is that the
  // request went out with the right key.
  feed.readFeed("timeline", "7", {}).catch(() => {});
  await new Promise((done) => setTimeout(done, 100));
  if (!heard.some((one) => /feed\/timeline\/7\/\?api_key=key-of-feed/.test(one)))
    throw new Error("Nobody asks for posts.");
}

const failures = (await findSilent({ ...reports, ...fromFirebase })).map(
  (name) => `Nothing reached ${name}.`,
);
/**
 * With no native app listed Firebase can't start, and the other services must hear everything all
 * the same.
 */
const noApp = { getConstants: () => ({ NATIVE_FIREBASE_APPS: [], FIREBASE_RAW_JSON: "{}" }) };
for (const name of await findSilent(reports, { NativeRNFBTurboApp: noApp })) {
  failures.push(`Nothing reached ${name} when Firebase couldn't start.`);
}
for (const app of ["DeroDoveri", "ZoroZuzeze"]) {
  // A failure is noted rather than thrown, so the other app still gets its turn.
  await startApp(app).catch((reason) => failures.push(`${app} doesn't start. ${reason}`));
}
await readChat().catch((reason) => failures.push(`The chat doesn't connect. ${reason}`));
await askFeed().catch((reason) => failures.push(`The feed doesn't connect. ${reason}`));
await compiled.catch(() => failures.push("Hermes can't compile the bundle."));
for (const one of failures) console.error(one);
// Ends the process even if a phone has left timers running, and tells the caller by the code
// whether anything failed.
process.exit(failures.length > 0 ? 1 : 0);
