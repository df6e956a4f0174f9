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
 * Makes the Escape key act like the back button. The modals themselves never receive the key, as a single press could then close
 * two of them.
 *
 * An Escape that cancels an input method's conversion, as in Japanese, must not close anything. Only `keydown` shows this,
 * because the conversion is over by the time of `keyup`.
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
 * Browsers report a navigation only after it has happened. So the page first returns to the entry where it was, before any other
 * listener hears of the navigation, and then closes the modal. This way the history keeps all its entries, including those ahead.
 *
 * The app may run in an iframe of this page, the simulated phone. So the page finds out whether a modal is open by sending an
 * Escape key press to the app's window: the event is cancelled only if there is something to close.
 */
export const interceptBackButton = (getPhone: () => Window | null = () => window): void => {
  treatEscapeAsBack();
  const { history } = window;
  const go = history.go.bind(history);
  const pushState = history.pushState.bind(history);
  const replaceState = history.replaceState.bind(history);
  const getEntry = (): HistoryState => history.state;
  const getPlace = () => getEntry()?.place;
  const pressEscape = (type: "keydown" | "keyup"): boolean =>
    getPhone()?.dispatchEvent(new KeyboardEvent(type, { cancelable: true, key: "Escape" })) === false;

  const isNewTab = history.length === 1;
  // A new tab has nothing to go back to, except on Android, where the back button closes the tab. In the simulated phone's
  // iframe, the surrounding page handles the button.
  const canGoBack = (!isNewTab || navigator.userAgent.includes("Android")) && !window.frameElement;
  /**
   * The app's position in the history. The app's own navigations change it immediately, so any difference that `popstate` finds
   * was caused by the user.
   */
  let place = getPlace() ?? (canGoBack ? 0 : 1);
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

  const addEntryBelow = () => {
    if (place > 0) return;
    const entry = getEntry();
    replaceState({ ...entry, isBelowApp: true, place }, "");
    history.pushState({ ...entry, isBelowApp: false }, "");
  };
  // In a new tab, the extra entry would cost the user one more press to leave, so it is added only once a modal opens. In other
  // tabs it is added at the first click, because browsers skip entries that were added before the user interacted with the page.
  // The page around a simulated phone receives no clicks, so it adds the entry right away.
  if (isNewTab) onBackHandlerAdded(addEntryBelow);
  else if (getPhone() === window) window.addEventListener("click", addEntryBelow, { capture: true });
  else if (!getEntry()?.isBelowApp) addEntryBelow();

  // A user who returns to the app by the forward button lands on the entry below the first screen. Going on to the next entry
  // shows the screen that they left.
  const skipEntryBelowApp = () => {
    if (getEntry()?.isBelowApp) history.go(1);
  };
  skipEntryBelowApp();
  window.addEventListener("pageshow", ({ persisted }) => persisted && skipEntryBelowApp());

  // As a capturing listener, this runs before the navigator's own.
  const onPopState = (event: PopStateEvent) => {
    const steps = (getPlace() ?? place) - place;
    const hasReverted = isReverting && steps === 0;
    isReverting = false;
    if (hasReverted) {
      event.stopImmediatePropagation();
      pressEscape("keyup");
    } else if (steps !== 0 && pressEscape("keydown")) {
      event.stopImmediatePropagation();
      isReverting = true;
      go(-steps);
    } else {
      place += steps;
      const entry = getEntry();
      if (!entry?.isBelowApp) return;
      event.stopImmediatePropagation();
      // A new tab has nothing below this entry, so the user stays here, on the first screen. The entry becomes an ordinary one:
      // otherwise, a user who returns from another site would be sent straight back there by `skipEntryBelowApp`.
      if (isNewTab) history.replaceState({ ...entry, isBelowApp: false }, "");
      else go(-1);
    }
  };
  window.addEventListener("popstate", onPopState, { capture: true });
};
