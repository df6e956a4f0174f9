import { isInputMethodKey } from "../keyboard/inputMethod";
import { backHandlers, onBackHandlerAdded, pressBack } from "./backHandlers";

/** The state that this page stores in its entries of the browser's history. */
type HistoryState = {
  /**
   * Whether this is the extra history entry below the first screen. Thanks to this entry, the back button can
   * close a modal on the first screen without leaving the app.
   */
  isBelowApp?: boolean;
  place?: number;
} | null;

/**
 * The app's position in the browser's history. The app updates it with each of its own navigations. So if
 * `popstate` finds a different position, the user has pressed one of the browser's buttons.
 */
let place = 0;

const getHistoryState = (): HistoryState => window.history.state;
const getHistoryPosition = () => getHistoryState()?.place;

/**
 * Whether the browser is still moving to another entry of its history. This takes a moment after
 * `history.go`.
 */
export const isTraversingHistory = (): boolean => (getHistoryPosition() ?? place) !== place;

/**
 * Makes the Escape key act like the back button. This function handles the key for all modals, because a
 * single press could otherwise close two of them.
 *
 * In languages such as Japanese, Escape also cancels the conversion of a typed word. Such a press must not
 * close anything. Only the `keydown` event reveals it, and in Chrome its `key` is "Process".
 */
const treatEscapeAsBack = (): void => {
  /** Whether the next release of Escape acts as the back button. */
  let isBackPending = false;
  const handleKey = (event: KeyboardEvent) => {
    // Other keys don't matter. When people type fast, they press a key before they release the previous one.
    if (event.key !== "Escape") return;
    const wasBackPending = isBackPending;
    isBackPending = event.type === "keydown" && !isInputMethodKey(event) && backHandlers.length > 0;
    if (backHandlers.length === 0) return;
    event.preventDefault();
    event.stopImmediatePropagation();
    if (event.type === "keyup" && wasBackPending) pressBack();
  };
  window.addEventListener("keydown", handleKey, { capture: true });
  window.addEventListener("keyup", handleKey, { capture: true });
};

/**
 * Makes the browser's back button act like a phone's. The button closes the topmost modal, and only leaves
 * the screen if no modal is open.
 *
 * Browsers report a navigation only after it has happened. So if a modal is open, the page first undoes the
 * navigation, and hides it from all other listeners. Then the page closes the modal. This way, the forward
 * button keeps working.
 *
 * The app may run in an iframe, inside a simulated phone. The surrounding page can't see whether a modal is
 * open there. So it sends an Escape key press to the app, which cancels this event if there is something to
 * close.
 */
export const interceptBackButton = (getAppWindow: () => Window | null = () => window): void => {
  treatEscapeAsBack();
  const { history } = window;
  const go = history.go.bind(history);
  const pushState = history.pushState.bind(history);
  const replaceState = history.replaceState.bind(history);
  const dispatchEscapeKey = (type: "keydown" | "keyup"): boolean =>
    getAppWindow()?.dispatchEvent(new KeyboardEvent(type, { cancelable: true, key: "Escape" })) === false;

  const isNewTab = history.length === 1;
  // Whether the back button can leave the first screen. In a new tab, it has no effect, except on Android,
  // where it closes the tab. If the app runs in an iframe, the surrounding page handles the button.
  const canGoBack = (!isNewTab || navigator.userAgent.includes("Android")) && !window.frameElement;
  place = getHistoryPosition() ?? (canGoBack ? 0 : 1);
  let isReverting = false;

  history.go = (steps = 0) => {
    place += steps;
    go(steps);
  };
  history.pushState = (state: HistoryState, title, url) => {
    place += 1;
    pushState({ ...state, place }, title, url);
  };
  history.replaceState = (state: HistoryState, title, url) => replaceState({ ...state, place }, title, url);

  const addEntryBelowApp = () => {
    if (place > 0) return;
    const entry = getHistoryState();
    replaceState({ ...entry, isBelowApp: true, place }, "");
    history.pushState({ ...entry, isBelowApp: false }, "");
  };
  // Add the extra entry below the first screen:
  // - In a new tab: when a modal opens. Without a modal, the user would have to press the back button twice to
  //   leave the app.
  // - In other tabs: at the first click. Browsers skip entries that were added before.
  // - Around a simulated phone: right away, because this page receives no clicks.
  if (isNewTab) onBackHandlerAdded(addEntryBelowApp);
  else if (getAppWindow() === window) window.addEventListener("click", addEntryBelowApp, { capture: true });
  else if (!getHistoryState()?.isBelowApp) addEntryBelowApp();

  // The forward button can lead back to the extra entry below the first screen. So go on to the next entry,
  // which shows the screen that the user left.
  const skipEntryBelowApp = () => {
    if (getHistoryState()?.isBelowApp) history.go(1);
  };
  skipEntryBelowApp();
  window.addEventListener("pageshow", ({ persisted }) => persisted && skipEntryBelowApp());

  // Runs before the navigator's own listener, because it is added for the capture phase.
  const onPopState = (event: PopStateEvent) => {
    const steps = (getHistoryPosition() ?? place) - place;
    const hasReverted = isReverting && steps === 0;
    isReverting = false;
    if (hasReverted) {
      event.stopImmediatePropagation();
      dispatchEscapeKey("keyup");
    } else if (steps !== 0 && dispatchEscapeKey("keydown")) {
      event.stopImmediatePropagation();
      isReverting = true;
      go(-steps);
    } else {
      place += steps;
      const entry = getHistoryState();
      if (!entry?.isBelowApp) return;
      event.stopImmediatePropagation();
      // In a new tab, there is nothing to go back to, so stay here. The entry becomes an ordinary one.
      // Otherwise, users who return from another site with the back button would land on it.
      // `skipEntryBelowApp` would then send them straight to that site again.
      if (isNewTab) history.replaceState({ ...entry, isBelowApp: false }, "");
      else go(-1);
    }
  };
  window.addEventListener("popstate", onPopState, { capture: true });
};
