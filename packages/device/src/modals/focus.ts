import { useEffect } from "react";

/** More than anybody walks through on one screen before going back. */
const MAX_HISTORY = 100;

const TEXT_FIELDS = "input:not([type=checkbox], [type=radio]), textarea";

/** What had the focus, the latest first. */
let focusHistory: HTMLElement[] = [];

/**
 * Remembers where the focus was. The page calls it when it starts. Text fields are left out: whoever has left one would be
 * back in the middle of it, with a search begun anew or the keyboard open.
 */
export const trackFocus = (): void =>
  document.addEventListener("focusin", ({ target }) => {
    const element = target as HTMLElement;
    if (element.matches(TEXT_FIELDS)) return;
    const others = focusHistory.filter((other) => other !== element && other.isConnected);
    focusHistory = [element, ...others].slice(0, MAX_HISTORY);
  });

const restoreFocus = (): void => {
  for (const element of focusHistory) {
    if (document.activeElement && document.activeElement !== document.body) return;
    // What is gone or disabled doesn't take it.
    element.focus({ preventScroll: true });
  }
};

/**
 * Inside a window or a screen: gives the focus back when it is gone. After a window the browser does so by itself, but only
 * to what had the focus in the moment of the opening: a button that was disabled while it was at work had lost it.
 */
export const useRestoreFocus = (): void =>
  useEffect(() => () => void (globalThis.document && setTimeout(restoreFocus)), []);
