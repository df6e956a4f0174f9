import { isInputMethodKey } from "@quorvale/device/src/keyboard/inputMethod";

/** Adds functions that the app needs to browsers that lack them. */
export const installPolyfills = (): void => {
  // The app calls this function for every image URL. Safari only has it since version 17.
  URL.canParse ??= (url, base) => {
    try {
      return Boolean(new URL(url, base));
    } catch {
      return false;
    }
  };
  // Browsers only offer this function to pages that were loaded over HTTPS or from localhost. The URL of a blob ends in a UUID,
  // too.
  crypto.randomUUID ??= () => URL.createObjectURL(new Blob()).slice(-36) as ReturnType<Crypto["randomUUID"]>;
};

/** Removes the logo that the page shows while it loads (`public/index.html`), as soon as the app renders. */
export const removeSplashAfterFirstRender = (): void => {
  const observer = new MutationObserver(() => {
    if (!document.querySelector("#root [dir]")) return;
    document.getElementById("mark")?.remove();
    observer.disconnect();
  });
  observer.observe(document.body, { childList: true, subtree: true });
};

/**
 * The controls that each key should press, although React Native ignores it there: it lets the space bar press only buttons, and
 * Enter everything but links.
 */
const SELECTORS_BY_KEY: { readonly [key: string]: string | undefined } = {
  " ": "[role=checkbox], [role=radio], [role=switch], [role=tab]",
  Enter: "[role=link]",
};

/** Lets users press checkboxes, radio buttons, switches, tabs and links with the keyboard. */
export const enableKeyboardActivation = (): void => {
  const onKeyDown = (event: KeyboardEvent) => {
    const { activeElement } = document;
    const selector = SELECTORS_BY_KEY[event.key];
    if (!selector || !(activeElement instanceof HTMLElement) || !activeElement.matches(selector)) return;
    // Otherwise, the space bar would also scroll the page.
    event.preventDefault();
    if (!event.repeat) activeElement.click();
  };
  // The controls stop the propagation of the keys that they handle, so only a capturing listener receives them all.
  document.addEventListener("keydown", onKeyDown, { capture: true });
};

/**
 * Sets `isComposing` to true only for keys that the input method handles itself. Text fields don't send their text on such an
 * Enter.
 *
 * With the browser's own value, Enter wouldn't send on Android unless a space follows the last word, and in Safari it would send
 * a half-converted text.
 */
export const fixEnterWhileComposing = (): void => {
  const onKeyDown = (event: KeyboardEvent) =>
    Object.defineProperty(event, "isComposing", { value: isInputMethodKey(event) });
  document.addEventListener("keydown", onKeyDown, { capture: true });
};

/** In pixels. The mouse moves slightly during a click, which isn't a drag yet. */
const MIN_DRAG_PX = 5;

/**
 * Returns the closest element around `target` that scrolls horizontally. In text fields it returns null, because dragging selects
 * their text.
 */
const findHorizontalScroller = (target: EventTarget | null): HTMLElement | null => {
  if (!(target instanceof Element) || target.matches("input, textarea")) return null;
  const isHorizontalScroller =
    target.scrollWidth > target.clientWidth && getComputedStyle(target).overflowX === "auto";
  return isHorizontalScroller && target instanceof HTMLElement
    ? target
    : findHorizontalScroller(target.parentElement);
};

const startDragScrolling = (scroller: HTMLElement, startX: number): void => {
  const { scrollLeft } = scroller;
  const { scrollSnapType } = scroller.style;
  const controller = new AbortController();
  const options = { capture: true, signal: controller.signal };
  let isDragging = false;

  const onMove = ({ buttons, clientX }: PointerEvent) => {
    // If a context menu has opened over the row, as with Control-click on a Mac, the browser doesn't report that the button was
    // released.
    if (buttons === 0) return onEnd();
    isDragging ||= Math.abs(clientX - startX) > MIN_DRAG_PX;
    if (!isDragging) return;
    // Otherwise, the row would snap back with each movement.
    scroller.style.scrollSnapType = "none";
    scroller.scrollLeft = scrollLeft + startX - clientX;
  };
  const onEnd = () => {
    scroller.style.scrollSnapType = scrollSnapType;
    // The click event follows right after this one, and `onClick` still has to cancel it.
    setTimeout(() => controller.abort());
  };
  const onClick = (event: MouseEvent) => {
    if (!isDragging) return;
    event.preventDefault();
    event.stopPropagation();
  };
  const preventDefault = (event: Event) => event.preventDefault();

  document.addEventListener("pointermove", onMove, options);
  document.addEventListener("pointerup", onEnd, options);
  document.addEventListener("pointercancel", onEnd, options);
  document.addEventListener("click", onClick, options);
  // Otherwise, the browser would drag the link under the mouse, or select text.
  document.addEventListener("dragstart", preventDefault, options);
  document.addEventListener("selectstart", preventDefault, options);
};

/**
 * Lets users scroll horizontal rows by dragging them with the mouse, as with a finger. A simple mouse has no other way to scroll
 * them.
 */
export const enableDragScrolling = (): void => {
  const onPress = ({ button, clientX, pointerType, target }: PointerEvent) => {
    const scroller = button === 0 && pointerType === "mouse" ? findHorizontalScroller(target) : null;
    if (scroller) startDragScrolling(scroller, clientX);
  };
  document.addEventListener("pointerdown", onPress, { capture: true });
};
