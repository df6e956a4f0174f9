/**
 * Starts the bundle for Android as far as the app's first screen, without a phone. What is native of it is there, but
 * knows nothing and does nothing. Every setting has a value, so that every outside service starts.
 */
import { globSync, readFileSync } from "node:fs";
import { createContext, runInContext } from "node:vm";
import { sandboxSettings } from "../packages/device/src/settings/table.ts";
import { root } from "./run.ts";

const FIRST_TEXT = "Explore";
const PATIENCE = 30_000;

type Native = Record<string, unknown>;

const window = { fontScale: 1, height: 844, scale: 2, width: 390 };
const insets = { bottom: 0, left: 0, right: 0, top: 24 };
const settings = Object.entries(sandboxSettings).map(([name, value]) => [
  name,
  value || "https://key@some.test/1",
]);

/** The constants and answers that a start doesn't do without. */
const modules: Record<string, Native | null> = {
  DeviceInfo: { getConstants: () => ({ Dimensions: { screen: window, window } }) },
  ExpoFontLoader: { getLoadedFonts: () => [] },
  ExponentConstants: { manifest: { extra: { settings: Object.fromEntries(settings) } } },
  NativeMicrotasksCxx: { queueMicrotask },
  NativePerformanceCxx: { now: () => performance.now() },
  PlatformConstants: { getConstants: () => ({ reactNativeVersion: {}, Version: 34 }) },
  RNCAsyncStorage: {
    multiGet: (keys: string[], answer: (error: null, pairs: [string, null][]) => void) =>
      answer(
        null,
        keys.map((key) => [key, null]),
      ),
  },
  RNCSafeAreaContext: {
    getConstants: () => ({ initialWindowMetrics: { frame: { ...window, x: 0, y: 0 }, insets } }),
  },
  RNGetRandomValues: { getRandomBase64: (size: number) => btoa("x".repeat(size)) },
  // The app has none of these, and each would take the place of another one.
  AsyncLocalStorage: null,
  AsyncSQLiteDBStorage: null,
  EXDevLauncher: null,
  ExpoGo: null,
  ExpoUpdates: null,
  NativeUnimoduleProxy: null,
  PlatformLocalStorage: null,
  RNC_AsyncSQLiteDBStorage: null,
};

class Emitter {
  addListener() {
    return { remove: () => undefined };
  }
  removeAllListeners() {}
  removeListener() {}
}

const getModule = (_: unknown, name: string | symbol) => {
  if (typeof name === "symbol" || modules[name] === null) return undefined;
  return new Proxy(Object.assign(new Emitter(), modules[name]), {
    get: (module: Native, member) => {
      if (member in module || typeof member === "symbol" || member === "then") return module[String(member)];
      if (member === "getConstants") return () => ({});
      if (name === "NativeReactNativeFeatureFlagsCxx") return () => false;
      // Expo's modules hold classes; everything else is a function.
      return /^[A-Z][a-z]/.test(member) ? Emitter : () => Promise.resolve({});
    },
  });
};

const nativeModules = new Proxy({}, { get: getModule });

/** What fails first often makes more fail at once, and all of it is told. */
const fail = (reason: unknown): void => {
  console.error("The app doesn't start on a phone:", reason);
  setImmediate(() => process.exit(1));
};

/** Draws nothing. Once the first screen wants its title drawn, the app has started. */
const draw = (_node: number, _view: string, _root: number, attributes?: { text?: string }) => {
  if (attributes?.text === FIRST_TEXT) process.exit(0);
  return {};
};

/** The thread of the animations takes everything and never calls back. */
const animations = new Proxy({}, { get: () => () => ({}) });

const callables: Record<string, () => { runApplication: (name: string, options: object) => void }> = {};

const phone = createContext({
  atob,
  btoa,
  clearImmediate,
  clearInterval,
  clearTimeout,
  console: { ...console },
  performance,
  queueMicrotask,
  setImmediate,
  setInterval,
  setTimeout,
  __reanimatedModuleProxy: animations,
  __workletsModuleProxy: animations,
  expo: {
    EventEmitter: Emitter,
    NativeModule: Emitter,
    SharedObject: Emitter,
    SharedRef: Emitter,
    getViewConfig: () => ({ directEventTypes: {}, validAttributes: {} }),
    modules: nativeModules,
  },
  nativeFabricUIManager: new Proxy({}, { get: () => draw }),
  nativeModuleProxy: nativeModules,
  RN$Bridgeless: true,
  RN$handleException: (error: Error, isFatal: boolean) => isFatal && fail(error),
  RN$registerCallableModule: (name: string, getCallable: (typeof callables)[string]) => {
    callables[name] = getCallable;
  },
});

process.on("uncaughtException", fail);
setTimeout(fail, PATIENCE, `it showed no "${FIRST_TEXT}" for ${PATIENCE / 1000} s`);
const [bundle = ""] = globSync(`${root}app/dist/phone/_expo/static/js/android/*.js`);
runInContext("global = window = self = globalThis", phone);
runInContext(readFileSync(bundle, "utf8"), phone);
callables.AppRegistry?.().runApplication("Quorvale", { fabric: true, initialProps: {}, rootTag: 1 });
