import { isInputMethodKey } from "../keyboard/inputMethod";
import { backHandlers, onBackHandlerAdded, pressBack } from "./backHandlers";

/** What the page notes on its entries in the browser's history. */
type HistoryState = {
  /** Whether it only lies below the first screen, for a back button that is pressed there while a window is open. */
  isBelowApp?: boolean;
  place?: number;
} | null;

/**
 * Lets the Escape key do what the back button does. The modals never see the key, as it could close two of them at once.
 * An Escape that cancels a conversion closes nothing. Only its `keydown` tells: by the time of `keyup` the conversion is over.
 */
const treatEscapeAsBack = (): void => {
  let isPressed = false;
  const handleKey = (event: KeyboardEvent) => {
    if (event.key !== "Escape") return;
    const wasPressed = isPressed;
    isPressed = event.type === "keydown" && !isInputMethodKey(event);
    if (backHandlers.length === 0) return;
    event.preventDefault();
    event.stopImmediatePropagation();
    if (event.type === "keyup" && wasPressed) pressBack();
  };
  window.addEventListener("keydown", handleKey, { capture: true });
  window.addEventListener("keyup", handleKey, { capture: true });
};

/**
 * Lets the browser's back button do what the phone's does: while a window is open it closes that one, and only then
 * leaves the screen. A browser tells of a move when it is done. So the page returns to where it was before anybody else
 * hears of it, and then closes the window. The history keeps all its entries, those ahead included, however a window
 * closes.
 *
 * The phone may stand in a frame of this page. Whether it has a window open shows in what it does with the Escape key.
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
  // In a new tab there is nothing to go back to, but Android's button closes it. A phone in a frame leaves all this to the page
  // around it.
  const canGoBack = (!isNewTab || navigator.userAgent.includes("Android")) && !window.frameElement;
  /** Where the app believes to be. A move of its own counts at once, so that it isn't taken for a person's. */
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
  // In a new tab it costs whoever leaves one more press, so there it comes only with a window. Browsers pass over an entry that
  // a page makes before anybody has pressed something. No press reaches the page around a phone.
  if (isNewTab) onBackHandlerAdded(addEntryBelow);
  else if (getPhone() === window) window.addEventListener("click", addEntryBelow, { capture: true });
  else if (!getEntry()?.isBelowApp) addEntryBelow();

  // Whoever left the app and comes back finds the page as it was.
  const skipEntryBelowApp = () => {
    if (getEntry()?.isBelowApp) history.go(1);
  };
  skipEntryBelowApp();
  window.addEventListener("pageshow", ({ persisted }) => persisted && skipEntryBelowApp());

  // Runs before the navigator's own listener.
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
      // Nothing lies below a new tab. Whoever pressed once too often there stays on the first screen, and has to come back to
      // it from the next page.
      if (isNewTab) history.replaceState({ ...entry, isBelowApp: false }, "");
      else go(-1);
    }
  };
  window.addEventListener("popstate", onPopState, { capture: true });
};
