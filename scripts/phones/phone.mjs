import { randomUUID } from "node:crypto";
import { createContext, runInContext } from "node:vm";
import makeLikeHermes from "./engine.js";

/** Services send what they collected only now and then. Here nobody waits half a minute for it. */
const FASTER = 200;

/** A file or folder. All are empty. */
class Path {
  validatePath() {}
  create() {}
  write() {}
  list = () => [];
}

/** What native modules answer where a library can't go on without. */
function answers(manifest, hear) {
  const done = (_, callback) => callback(null);
  return {
    DeviceInfo: { getConstants: () => ({ Dimensions: { window: {}, screen: {} } }) },
    // Only development builds have it.
    EXDevLauncher: null,
    ExponentConstants: { manifest, getWebViewUserAgentAsync: async () => "" },
    ExpoCrypto: { randomUUID },
    ExpoLocalization: { getCalendars: () => [], getLocales: () => [{ languageTag: "en-US" }] },
    FileSystem: {
      cacheDirectory: "file:///cache/",
      FileSystemDirectory: Path,
      FileSystemFile: Path,
    },
    NativeIdleCallbacksCxx: { requestIdleCallback: (run) => setTimeout(run) },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeRNFBTurboApp: {
      getConstants: () => ({
        NATIVE_FIREBASE_APPS: [{ appConfig: { name: "[DEFAULT]" }, options: {} }],
        FIREBASE_RAW_JSON: "{}",
      }),
    },
    NativeRNFBTurboCrashlytics: {
      setAttributes: async (facts) => hear("Crashlytics.setAttributes", facts),
      setUserId: async (id) => hear("Crashlytics.setUserId", id),
    },
    NativeRNFBTurboMessaging: {
      getAPNSToken: async () => "token-of-apple",
      getToken: async () => "token-of-firebase",
    },
    PlatformLocalStorage: {
      multiGet: (_, callback) => callback(null, []),
      multiSet: done,
      multiRemove: done,
    },
    RNBranch: { redeemInitSessionResult: async () => null },
    RNCNetInfo: { getCurrentState: async () => ({ isConnected: true, isInternetReachable: true }) },
    RNCSafeAreaContext: {
      getConstants: () => ({
        initialWindowMetrics: {
          frame: { x: 0, y: 0, width: 375, height: 812 },
          insets: { top: 44, left: 0, right: 0, bottom: 34 },
        },
      }),
    },
  };
}

/** What React draws to. It takes every call, and keeps the texts alone. */
const createScreen = (texts) =>
  new Proxy(
    {},
    {
      get: (_, name) => {
        if (name.startsWith("unstable_")) return undefined;
        return (_tag, type, _root, props) => {
          if (type === "RCTRawText") texts.push(props.text);
          return {};
        };
      },
    },
  );

/**
 * Runs an exported bundle in Node as a phone does: with React Native's globals, and with stand-ins for
 * all native modules. `heard` collects what they were told and what was sent, `texts` what was drawn.
 */
export function startPhone(code, manifest, changes = {}) {
  const heard = [];
  const hear = (what, ...data) => void heard.push(`${what} ${JSON.stringify(data)}`);
  const known = { ...answers(manifest, hear), ...changes };
  const modules = {};
  const texts = [];
  const entries = {};

  class Emitter {
    addListener = () => ({ remove() {} });
    getConstants = () => ({});
  }
  const moduleOf = (name) => {
    if (known[name] === null) return null;
    modules[name] ??= new Proxy(Object.assign(new Emitter(), known[name]), {
      get(module, key) {
        if (key in module || typeof key !== "string" || key === "then") return module[key];
        if (/^[A-Z]/.test(key)) return Emitter;
        return (...data) => hear(`${name}.${key}`, ...data);
      },
    });
    return modules[name];
  };
  const allModules = new Proxy({}, { get: (_, name) => moduleOf(name) });

  const speak =
    (_, level) =>
    (...words) =>
      hear(level, words.map(String));
  const phone = createContext({
    console: new Proxy({}, { get: speak }),
    TextEncoder,
    atob,
    setTimeout: (run, ms, ...data) => setTimeout(run, ms / FASTER, ...data),
    setInterval: (run, ms, ...data) => setInterval(run, ms / FASTER, ...data),
    setImmediate,
    clearTimeout,
    clearInterval,
    requestAnimationFrame: (run) => setTimeout(run),
    cancelAnimationFrame: clearTimeout,
    nativeModuleProxy: allModules,
    RN$Bridgeless: true,
    RN$registerCallableModule: (name, load) => {
      entries[name] = load;
    },
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    nativeFabricUIManager: createScreen(texts),
    expo: {
      EventEmitter: Emitter,
      NativeModule: Emitter,
      SharedObject: Emitter,
      modules: allModules,
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    },
  });
  makeLikeHermes(runInContext("globalThis", phone));
  runInContext("var window = globalThis, self = globalThis, global = globalThis;", phone);
  runInContext(code, phone);

  const value = async (url, { body } = {}) => {
    hear(url, body && JSON.parse(body));
    const answer = { code: 200, integrations: { "Segment.io": {} } };
    const text = async () => JSON.stringify(answer);
    return { ok: true, status: 200, json: async () => answer, text };
  };
  // Crash reporters put themselves before it.
  Object.defineProperty(phone, "fetch", { value, writable: true });

  /** Of the module that exports this name. */
  function take(name) {
    const module = code.split("\n").find((line) => line.includes(`e.${name}=`));
    const id = module?.match(/},(\d+),\[[\d,]*\]\);?$/)?.[1];
    if (!id) throw new Error(`The bundle has no "${name}".`);
    return phone.__r(Number(id))[name];
  }

  const openApp = () => entries.AppRegistry().runApplication("main", { rootTag: 1 });

  /** Puts the app away, and returns after an hour. */
  function rest() {
    const turnTo = (app_state) =>
      entries.RCTDeviceEventEmitter().emit("appStateDidChange", { app_state });
    turnTo("background");
    const clock = phone.window.Date;
    const { now } = clock;
    clock.now = () => now() + 3_600_000;
    turnTo("active");
  }
  return { phone, heard, texts, take, openApp, rest };
}
