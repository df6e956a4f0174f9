/**
 * Opens every screen of the app without a phone, and prints the errors. The app's bundle runs in Node, with
 * stubs instead of the phone's native modules. The arguments are the platform, "android" or "ios", and the
 * demo account that is signed in.
 */
import { readdirSync, readFileSync } from "node:fs";
import { format } from "node:util";
import { createContext, runInContext } from "node:vm";
import { sandboxSettings } from "../packages/device/src/settings/table.ts";
import { type RouteName, routeNames, routes } from "../packages/native-components/src/routes/routes.ts";
import { type DemoAccount, getDemoUserId } from "../sandbox/src/areas/accounts/demoAccounts.ts";
import { connectToBackend } from "../sandbox/src/control.ts";
import { startSandbox } from "../sandbox/src/index.ts";
import { root } from "./run.ts";

const TIMEOUT_MS = 30_000;
const IDLE_TIME_MS = 100;

/**
 * The id of the demo instructor. Screens that show another record, such as a class, open the record with the
 * same id.
 */
const EXAMPLE_ID = getDemoUserId("instructor");

const platform = process.argv[2];
const account = process.argv[3] as DemoAccount;
const isInstructor = account === "instructor";

/**
 * The text that counts as an error. Members see "Something went wrong" on some instructor screens, so for
 * them only a crash counts.
 */
const ERROR_TEXT = isInstructor ? /something went wrong/i : /looks like something went wrong/i;

const { url } = await startSandbox();
const backend = connectToBackend(url);
const { authToken, userId } = await backend.signIn(account);
const user = {
  appMode: isInstructor ? "INSTRUCTOR" : "CONSUMER",
  authToken,
  authorizedUserId: userId,
};
const storage: Record<string, string> = { "persist:root": JSON.stringify({ user: JSON.stringify(user) }) };

const startTime = Math.floor(Date.now() / 1000) + 600;
await backend.changeRecord("classes", EXAMPLE_ID, {
  endTime: startTime + 3600,
  format: "LIVE_STREAM",
  gymId: null,
  instructorId: EXAMPLE_ID,
  startTime,
});
await backend.changeRecord("classDetails", EXAMPLE_ID, { instructorId: EXAMPLE_ID });
await backend.changeRecord("feedItems", EXAMPLE_ID, { checkinId: null, shareId: EXAMPLE_ID, userId });
await backend.changeRecord("instructorSubscriptions", EXAMPLE_ID, { userId });
const { urlSlug } = await backend.readRecord("instructors", EXAMPLE_ID);
const friendId = getDemoUserId("manager");
const examples: Record<string, unknown> = { friendId, urlSlug, userId: friendId };

const problems = new Set<string>();
let currentScreen = "start of the app";
const addProblem = (problem: string) => problems.add(`${currentScreen}: ${problem}`);

type NativeModule = Record<string, unknown>;

const windowMetrics = { fontScale: 1, height: 844, scale: 2, width: 390 };
const insets = { bottom: 0, left: 0, right: 0, top: 24 };
const settings = Object.entries({ ...sandboxSettings, API_URL: url }).map(([name, value]) => [
  name,
  value || "https://key@some.test/1",
]);

const linking: NativeModule = { getInitialURL: () => Promise.resolve(null) };

/** The constants and functions of native modules that the app needs to start, on either platform. */
const modules: Record<string, NativeModule | null> = {
  DeviceInfo: { getConstants: () => ({ Dimensions: { screen: windowMetrics, window: windowMetrics } }) },
  ExpoFontLoader: { getLoadedFonts: () => [] },
  ExponentConstants: { manifest: { extra: { settings: Object.fromEntries(settings) } } },
  IntentAndroid: linking,
  LinkingManager: linking,
  NativeMicrotasksCxx: { queueMicrotask },
  NativePerformanceCxx: { now: () => performance.now() },
  PlatformConstants: {
    getConstants: () => ({
      interfaceIdiom: "phone",
      osVersion: "19.0",
      reactNativeVersion: {},
      systemName: "iOS",
      Version: 34,
    }),
  },
  RNCAsyncStorage: {
    multiGet: (keys: string[], callback: (error: null, pairs: [string, string | null][]) => void) =>
      callback(
        null,
        keys.map((key) => [key, storage[key] ?? null]),
      ),
  },
  RNCSafeAreaContext: {
    getConstants: () => ({ initialWindowMetrics: { frame: { ...windowMetrics, x: 0, y: 0 }, insets } }),
  },
  RNGetRandomValues: { getRandomBase64: (size: number) => btoa("x".repeat(size)) },
  // The app doesn't contain these native modules. If they existed here, libraries would use them.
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

const getNativeModule = (_: unknown, name: string | symbol) => {
  if (typeof name === "symbol" || modules[name] === null) return undefined;
  // On a phone, this module sets the variable when it loads. Android's root view needs the id.
  if (name === "RNGestureHandlerModule") phone._RNGH_MODULE_ID = 0;
  return new Proxy(Object.assign(new Emitter(), modules[name]), {
    get: (module: NativeModule, member) => {
      if (member in module || typeof member === "symbol" || member === "then") return module[String(member)];
      if (member === "getConstants") return () => ({});
      if (name === "NativeReactNativeFeatureFlagsCxx") return () => false;
      // In Expo's modules, capitalized members are classes. All other members are functions.
      return /^[A-Z][a-z]/.test(member) ? Emitter : () => Promise.resolve({});
    },
  });
};

const nativeModules = new Proxy({}, { get: getNativeModule });

type Navigator = { resetRoot: (state: { routes: { name: RouteName; params: object }[] }) => void };
type Fiber = { ref?: { current?: Partial<Navigator> | null } | null; return: Fiber | null };
type RenderedNode = { view: string };

let navigator: Navigator | undefined;

/** Finds the navigator that contains a rendered element. */
const findNavigator = (fiber: Fiber | null): Navigator | undefined => {
  if (!fiber) return undefined;
  const current = fiber.ref?.current;
  return current?.resetRoot ? (current as Navigator) : findNavigator(fiber.return);
};

/**
 * Simulates the phone's renderer. It draws nothing, but reports error messages, and text outside of a `Text`
 * component.
 */
const renderer = {
  createNode(
    _tag: number,
    view: string,
    _root: number,
    attributes: { moduleId?: number; text?: string } | null,
    fiber: Fiber,
  ): RenderedNode {
    navigator ??= findNavigator(fiber);
    if (view === "RNGestureHandlerRootView" && attributes?.moduleId === undefined)
      addProblem("the gesture library's root view has no module id, which crashes the app");
    if (attributes?.text && ERROR_TEXT.test(attributes.text)) addProblem(attributes.text);
    return { view };
  },
  appendChild(parent: RenderedNode, child: RenderedNode) {
    if (child.view === "RCTRawText" && !parent.view.includes("Text"))
      addProblem(`text outside of a Text component, in ${parent.view}`);
  },
};

/** Adds the methods that `renderer` doesn't define. They only return their first argument. */
const fabric = new Proxy(renderer, {
  get: (methods, name) => Reflect.get(methods, name) ?? ((first: unknown) => first ?? {}),
});

/** Simulates the thread that runs animations. All its functions do nothing. */
const animations = new Proxy({}, { get: () => () => ({}) });

const callables: Record<string, () => { runApplication: (name: string, options: object) => void }> = {};

let pendingRequests = 0;
let lastResponseTime = 0;

const fetchAndCount = async (url: string, { body, headers, method }: RequestInit = {}) => {
  pendingRequests++;
  try {
    return await fetch(url, { body, headers, method });
  } finally {
    pendingRequests--;
    lastResponseTime = Date.now();
  }
};

const waitUntil = async (isReached: () => boolean, problem: string) => {
  const start = Date.now();
  while (!isReached()) {
    if (Date.now() - start > TIMEOUT_MS) return addProblem(`${problem} after ${TIMEOUT_MS / 1000} s`);
    await new Promise((resolve) => setTimeout(resolve, 10));
  }
};

const waitForRequests = () => {
  lastResponseTime = Date.now();
  return waitUntil(() => !pendingRequests && Date.now() - lastResponseTime > IDLE_TIME_MS, "still loading");
};

const phone = createContext({
  atob,
  btoa,
  cancelAnimationFrame: clearImmediate,
  clearImmediate,
  clearInterval,
  clearTimeout,
  // Print no errors here, because `RN$handleException` below reports them.
  console: { ...console, error: () => undefined },
  performance,
  queueMicrotask,
  requestAnimationFrame: setImmediate,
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
  nativeFabricUIManager: fabric,
  nativeModuleProxy: nativeModules,
  __nativeComponentRegistry__hasComponent: () => true,
  // Keep Node's own `Promise`. React Native's replacement would hide unhandled rejections.
  HermesInternal: { hasPromise: () => true },
  RN$Bridgeless: true,
  RN$handleException: (error: Error) => addProblem(format(error)),
  RN$registerCallableModule: (name: string, getCallable: (typeof callables)[string]) => {
    callables[name] = getCallable;
  },
});

/** Starts the app and opens one screen after the other. */
const openAllScreens = async () => {
  const folder = `${root}app/dist/phone/_expo/static/js/${platform}`;
  const bundle = `${folder}/${readdirSync(folder)[0]}`;
  runInContext("global = window = self = globalThis", phone);
  runInContext(readFileSync(bundle, "utf8"), phone, bundle);
  // Replace the bundle's own `fetch`, which needs a phone's native modules.
  Object.defineProperty(runInContext("globalThis", phone), "fetch", { value: fetchAndCount });
  // First collect the bundle's asynchronous errors. They may be the reason why the app can't start.
  await waitForRequests();
  callables.AppRegistry?.().runApplication("Quorvale", { fabric: true, initialProps: {}, rootTag: 1 });
  await waitUntil(() => navigator !== undefined, "no screen appeared");
  if (!navigator) return;
  await waitForRequests();

  for (const name of routeNames) {
    currentScreen = name;
    const { identity = [] } = routes[name] as { identity?: string | string[] };
    const params = Object.fromEntries([identity].flat().map((key) => [key, examples[key] ?? EXAMPLE_ID]));
    navigator.resetRoot({ routes: [{ name, params }] });
    await waitForRequests();
  }
};

const addError = (error: unknown) => addProblem(format(error));
process.on("uncaughtException", addError);
// Without this `catch`, the handler above would swallow an error that ends `openAllScreens`. The script would
// then never reach `process.exit`, and the sandbox would keep it running.
await openAllScreens().catch(addError);

for (const problem of problems) console.error(`On ${platform}, signed in as ${account}, ${problem}`);
process.exit(problems.size ? 1 : 0);
