import { isInputMethodKey } from "@quorvale/device/src/keyboard/inputMethod";

/** Defines functions that the app needs, in browsers that don't have them. */
export const installPolyfills = (): void => {
  // The app calls this function for every image URL, but Safari doesn't have it before version 17.
  URL.canParse ??= (url, base) => {
    try {
      return Boolean(new URL(url, base));
    } catch {
      return false;
    }
  };
  // Browsers only offer this function to pages that were loaded over HTTPS or from localhost. For other pages, take the UUID at
  // the end of a blob's URL.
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
 * For each key, a selector of the controls that React Native doesn't let it press. By default, the space bar presses only
 * buttons, and Enter presses everything except links.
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
    // Keeps the space bar from also scrolling the page.
    event.preventDefault();
    if (!event.repeat) activeElement.click();
  };
  // Some controls stop the propagation of the keys that they handle. A capturing listener still receives these keys.
  document.addEventListener("keydown", onKeyDown, { capture: true });
};

/**
 * Corrects the `isComposing` property of key events, so that it is only true if an input method handles the key itself. Text
 * fields send their text when the user presses Enter, unless `isComposing` is true.
 *
 * With the browser's own value, Enter wouldn't send the text on Android unless a space follows the last word. In Safari, the
 * Enter that only accepts a converted word, for example in Japanese, would already send the text.
 */
export const fixEnterWhileComposing = (): void => {
  const onKeyDown = (event: KeyboardEvent) =>
    Object.defineProperty(event, "isComposing", { value: isInputMethodKey(event) });
  document.addEventListener("keydown", onKeyDown, { capture: true });
};

/**
 * How far the mouse has to move before a press becomes a drag, in pixels. The mouse also moves slightly during a normal click.
 */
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
    // The button was released without a `pointerup` event. This happens if a context menu has opened over the row, for example
    // after Control-click on a Mac.
    if (buttons === 0) return onEnd();
    isDragging ||= Math.abs(clientX - startX) > MIN_DRAG_PX;
    if (!isDragging) return;
    // Scroll snapping would pull the row back after each movement.
    scroller.style.scrollSnapType = "none";
    scroller.scrollLeft = scrollLeft + startX - clientX;
  };
  const onEnd = () => {
    scroller.style.scrollSnapType = scrollSnapType;
    // Removes the listeners a moment later, because the browser sends the click event right after `pointerup`, and `onClick`
    // still has to cancel it.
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
  // Keep the browser from dragging the link under the mouse, and from selecting text.
  document.addEventListener("dragstart", preventDefault, options);
  document.addEventListener("selectstart", preventDefault, options);
};

/**
 * Lets users drag horizontal rows with the mouse to scroll them, as they would with a finger. A simple mouse can't scroll them in
 * any other way.
 */
export const enableDragScrolling = (): void => {
  const onPress = ({ button, clientX, pointerType, target }: PointerEvent) => {
    const scroller = button === 0 && pointerType === "mouse" ? findHorizontalScroller(target) : null;
    if (scroller) startDragScrolling(scroller, clientX);
  };
  document.addEventListener("pointerdown", onPress, { capture: true });
};
