import { isInputMethodKey } from "@quorvale/device/src/keyboard/inputMethod";

/** Adds functions that some browsers lack. */
export const installPolyfills = (): void => {
  // Safari doesn't have this function before version 17.
  URL.canParse ??= (url, base) => {
    try {
      return Boolean(new URL(url, base));
    } catch {
      return false;
    }
  };
  // Browsers lack this function on pages without HTTPS. As a replacement, take the UUID at the end of a
  // blob's URL.
  crypto.randomUUID ??= () => URL.createObjectURL(new Blob()).slice(-36) as ReturnType<Crypto["randomUUID"]>;
};

/** Removes the logo in `public/index.html` as soon as the app renders. */
export const removeSplashAfterFirstRender = (): void => {
  const observer = new MutationObserver(() => {
    if (!document.querySelector("#root [dir]")) return;
    document.getElementById("mark")?.remove();
    observer.disconnect();
  });
  observer.observe(document.body, { childList: true, subtree: true });
};

/**
 * The controls that each key presses in addition, as CSS selectors. React Native lets the space bar press
 * only buttons, and Enter everything except links.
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
    // Keep the space bar from also scrolling the page.
    event.preventDefault();
    if (!event.repeat) activeElement.click();
  };
  // With `capture`, this listener runs before those of the controls, which may stop the event.
  document.addEventListener("keydown", onKeyDown, { capture: true });
};

/**
 * Corrects the `isComposing` property of key events. Text fields only send their text on Enter if this
 * property is false.
 *
 * On Android, browsers report true until a space follows the last word, so Enter wouldn't send the text.
 * Safari reports false when Enter only accepts a suggested word, for example in Japanese. The text would then
 * be sent too early.
 */
export const fixEnterWhileComposing = (): void => {
  const onKeyDown = (event: KeyboardEvent) =>
    Object.defineProperty(event, "isComposing", { value: isInputMethodKey(event) });
  document.addEventListener("keydown", onKeyDown, { capture: true });
};

/**
 * How far the mouse moves before a press becomes a drag, in pixels. It also moves slightly during a normal
 * click.
 */
const MIN_DRAG_PX = 5;

const isTextField = (target: EventTarget | null): boolean =>
  target instanceof Element && target.matches("input, textarea");

/** Returns the closest element that scrolls in this direction, starting with `target` itself. */
const findScroller = (target: EventTarget | null, axis: "X" | "Y"): HTMLElement | null => {
  if (!(target instanceof Element)) return null;
  const hasHiddenPart =
    axis === "X" ? target.scrollWidth > target.clientWidth : target.scrollHeight > target.clientHeight;
  const isScroller = hasHiddenPart && getComputedStyle(target)[`overflow${axis}`] === "auto";
  return isScroller && target instanceof HTMLElement ? target : findScroller(target.parentElement, axis);
};

const startDragScrolling = (scroller: HTMLElement, startX: number): void => {
  const { scrollLeft } = scroller;
  const { scrollSnapType } = scroller.style;
  const controller = new AbortController();
  const options = { capture: true, signal: controller.signal };
  let isDragging = false;

  const onMove = ({ buttons, clientX }: PointerEvent) => {
    // The mouse button was released, but there was no `pointerup` event. This happens if a context menu has
    // opened.
    if (buttons === 0) return onEnd();
    isDragging ||= Math.abs(clientX - startX) > MIN_DRAG_PX;
    if (!isDragging) return;
    // Turn off scroll snapping, which would pull the row back after each movement.
    scroller.style.scrollSnapType = "none";
    scroller.scrollLeft = scrollLeft + startX - clientX;
  };
  const onEnd = () => {
    scroller.style.scrollSnapType = scrollSnapType;
    // Keep the listeners for a moment. The browser sends a click event next, which `onClick` has to cancel.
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
 * Lets users scroll horizontal rows by dragging them with the mouse. A simple mouse can't scroll them in any
 * other way.
 */
export const enableDragScrolling = (): void => {
  const onPress = ({ button, clientX, pointerType, target }: PointerEvent) => {
    // In a text field, dragging selects text.
    if (button !== 0 || pointerType !== "mouse" || isTextField(target)) return;
    const scroller = findScroller(target, "X");
    if (scroller) startDragScrolling(scroller, clientX);
  };
  document.addEventListener("pointerdown", onPress, { capture: true });
};

/**
 * Returns the element that scrolls the page. It is in the middle of the window or, beside a video or below a
 * high header, at the bottom right.
 */
const findPageScroller = (): HTMLElement | null => {
  const findScrollerAt = (x: number, y: number) =>
    findScroller(document.elementFromPoint(x * window.innerWidth, y * window.innerHeight), "Y");
  return findScrollerAt(0.5, 0.5) ?? findScrollerAt(0.9, 0.75);
};

/**
 * The keys that scroll. The values say how far down they scroll a chat, as a multiple of its visible height.
 * `End` and `Home` scroll as far as possible.
 */
const SCROLL_DISTANCES: { readonly [key: string]: number | undefined } = {
  " ": 0.9,
  ArrowDown: 0.1,
  ArrowUp: -0.1,
  End: 1e6,
  Home: -1e6,
  PageDown: 0.9,
  PageUp: -0.9,
};

/**
 * Lets keys scroll a page that has just opened, or whose focused button lies outside the scrolling part. Also
 * corrects the direction in chats: React Native turns their lists upside down, so browsers would scroll them
 * the wrong way.
 *
 * Browsers only scroll an element that has the focus or contains the focused one. If there is none, the
 * element that scrolls the page gets the focus. This happens when a key is pressed, not when the page opens.
 * So it doesn't matter when the content loads, and screen readers start at the top of the page.
 */
export const enableKeyboardScrolling = (): void => {
  const onKeyDown = (event: KeyboardEvent) => {
    const { altKey, ctrlKey, key, metaKey, shiftKey } = event;
    const { activeElement } = document;
    const distance = SCROLL_DISTANCES[key];
    // Arrow keys also move the text cursor and sliders.
    if (!distance || isTextField(activeElement) || activeElement?.matches("[role=slider]")) return;
    const focusedScroller = findScroller(activeElement, "Y");
    // The space bar only scrolls if there is no focused button that it could press.
    if (key === " " && activeElement !== document.body && activeElement !== focusedScroller) return;
    const scroller = focusedScroller ?? findPageScroller();
    if (!scroller) return;
    if (!focusedScroller) {
      scroller.tabIndex = -1;
      scroller.style.outline = "none";
      scroller.focus({ preventScroll: true });
    }
    const isUpsideDown = new DOMMatrix(getComputedStyle(scroller).transform).d < 0;
    // With Shift, the space bar scrolls up, while the other keys select text.
    const hasOtherMeaning = altKey || ctrlKey || metaKey || (shiftKey && key !== " ");
    if (!isUpsideDown || hasOtherMeaning) return;
    event.preventDefault();
    scroller.scrollBy(0, (shiftKey ? 1 : -1) * distance * scroller.clientHeight);
  };
  document.addEventListener("keydown", onKeyDown, { capture: true });
};
