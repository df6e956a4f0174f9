import { isInputMethodKey } from "../keyboard/inputMethod";
import { backHandlers, onBackHandlerAdded, pressBack } from "./backHandlers";

/** The state that this page stores in its entries of the browser's history. */
type HistoryState = {
  /**
   * Whether this is the extra entry below the first screen. If a modal is open on the first screen, the back button leads to this
   * entry instead of leaving the app.
   */
  isBelowApp?: boolean;
  place?: number;
} | null;

/**
 * Makes the Escape key act like the back button. The modals never receive the key themselves, because a single press could then
 * close two of them.
 *
 * In languages such as Japanese, Escape also cancels the conversion of a typed word. Such a press must not close anything. Only
 * the `keydown` event reveals it, because the conversion is over by the time of `keyup`.
 */
const treatEscapeAsBack = (): void => {
  let isPressed = false;
  const handleKey = (event: KeyboardEvent) => {
    const wasPressed = isPressed;
    isPressed = event.type === "keydown" && event.key === "Escape" && !isInputMethodKey(event);
    if (event.key !== "Escape" || backHandlers.length === 0) return;
    event.preventDefault();
    event.stopImmediatePropagation();
    if (event.type === "keyup" && wasPressed) pressBack();
  };
  window.addEventListener("keydown", handleKey, { capture: true });
  window.addEventListener("keyup", handleKey, { capture: true });
};

/**
 * Makes the browser's back button act like a phone's: it closes the topmost modal, and leaves the screen only if no modal is
 * open.
 *
 * Browsers report a navigation only after it has happened. So if a modal is open, the page first returns to the history entry
 * that the user has just left, and hides this from all other listeners. Then it closes the modal. This way, the history keeps all
 * its entries, including those for the forward button.
 *
 * If the page shows the app in an iframe, inside a simulated phone, the page can't see directly whether a modal is open. So it
 * sends an Escape key press to the app's window, where the event is cancelled only if there is something to close.
 */
export const interceptBackButton = (getAppWindow: () => Window | null = () => window): void => {
  treatEscapeAsBack();
  const { history } = window;
  const go = history.go.bind(history);
  const pushState = history.pushState.bind(history);
  const replaceState = history.replaceState.bind(history);
  const getHistoryState = (): HistoryState => history.state;
  const getHistoryPosition = () => getHistoryState()?.place;
  const dispatchEscapeKey = (type: "keydown" | "keyup"): boolean =>
    getAppWindow()?.dispatchEvent(new KeyboardEvent(type, { cancelable: true, key: "Escape" })) === false;

  const isNewTab = history.length === 1;
  // In a new tab, the back button has no effect, except on Android, where it closes the tab. In the simulated phone's iframe, the
  // surrounding page handles the button.
  const canGoBack = (!isNewTab || navigator.userAgent.includes("Android")) && !window.frameElement;
  /**
   * The app's position in the browser's history. The app's own navigations update it immediately. So if `popstate` finds a
   * different position, the user has navigated with the browser's buttons.
   */
  let place = getHistoryPosition() ?? (canGoBack ? 0 : 1);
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
  // Decide when to add the extra entry below the first screen. In a new tab, the extra entry would force the user to press the
  // back button twice to leave the app, so the entry is only added once a modal opens. In other tabs, it is added at the first
  // click, because browsers skip entries that were added before the user interacted with the page. The page around a simulated
  // phone receives no clicks, so it adds the entry right away.
  if (isNewTab) onBackHandlerAdded(addEntryBelowApp);
  else if (getAppWindow() === window) window.addEventListener("click", addEntryBelowApp, { capture: true });
  else if (!getHistoryState()?.isBelowApp) addEntryBelowApp();

  // A user who returns to the app with the forward button lands on the extra entry below the first screen. So go on to the next
  // entry, which shows the screen that they left.
  const skipEntryBelowApp = () => {
    if (getHistoryState()?.isBelowApp) history.go(1);
  };
  skipEntryBelowApp();
  window.addEventListener("pageshow", ({ persisted }) => persisted && skipEntryBelowApp());

  // This listener uses the capture phase, so that it runs before the navigator's own listener.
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
      // In a new tab, the history has nothing before this entry, so the user stays here, on the first screen. The entry becomes
      // an ordinary one. Otherwise, a user who goes to another site and comes back would land on this entry, and
      // `skipEntryBelowApp` would send them straight to that site again.
      if (isNewTab) history.replaceState({ ...entry, isBelowApp: false }, "");
      else go(-1);
    }
  };
  window.addEventListener("popstate", onPopState, { capture: true });
};
