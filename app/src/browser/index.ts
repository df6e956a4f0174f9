import { isInputMethodKey } from "@quorvale/device/src/keyboard/inputMethod";

/** Gives browsers that lack it what the app takes for granted. */
export const installPolyfills = (): void => {
  // Every address of a picture passes it, and Safari has it since its version 17 only.
  URL.canParse ??= (url, base) => {
    try {
      return Boolean(new URL(url, base));
    } catch {
      return false;
    }
  };
  // Browsers give it only to pages that came over https or from localhost. The address of a blob ends in such an id.
  crypto.randomUUID ??= () => URL.createObjectURL(new Blob()).slice(-36) as ReturnType<Crypto["randomUUID"]>;
};

/** Takes the mark away with which the page starts (`public/index.html`) as soon as anything is written over it. */
export const removeSplashAfterFirstRender = (): void => {
  const observer = new MutationObserver(() => {
    if (!document.querySelector("#root [dir]")) return;
    document.getElementById("mark")?.remove();
    observer.disconnect();
  });
  observer.observe(document.body, { childList: true, subtree: true });
};

/** What React Native's controls leave out: they listen to the space bar only as buttons, and not to Enter as links. */
const SELECTORS_BY_KEY: { readonly [key: string]: string | undefined } = {
  " ": "[role=checkbox], [role=radio], [role=switch], [role=tab]",
  Enter: "[role=link]",
};

/** Lets the keyboard press whatever can be chosen or followed. */
export const enableKeyboardActivation = (): void => {
  const onKeyDown = (event: KeyboardEvent) => {
    const { activeElement } = document;
    const selector = SELECTORS_BY_KEY[event.key];
    if (!selector || !(activeElement instanceof HTMLElement) || !activeElement.matches(selector)) return;
    // Otherwise the page would scroll.
    event.preventDefault();
    if (!event.repeat) activeElement.click();
  };
  // The controls tell nobody else of the keys that they know.
  document.addEventListener("keydown", onKeyDown, { capture: true });
};

/**
 * Makes `isComposing` true only for keys that the input method handles itself, as fields don't send on such an Enter. By default
 * Enter wouldn't send on Android before a word's space, and would send a half-converted text in Safari.
 */
export const fixEnterWhileComposing = (): void => {
  const onKeyDown = (event: KeyboardEvent) =>
    Object.defineProperty(event, "isComposing", { value: isInputMethodKey(event) });
  document.addEventListener("keydown", onKeyDown, { capture: true });
};

/** In pixels. With each click the mouse moves a little. */
const MIN_DRAG_PX = 5;

/** Text fields stay as they are: a mouse marks their text. */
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
    // Where a menu has opened over the row, as with Control on a Mac, nobody tells that the button was let go.
    if (buttons === 0) return onEnd();
    isDragging ||= Math.abs(clientX - startX) > MIN_DRAG_PX;
    if (!isDragging) return;
    // It would pull the row back with every step.
    scroller.style.scrollSnapType = "none";
    scroller.scrollLeft = scrollLeft + startX - clientX;
  };
  const onEnd = () => {
    scroller.style.scrollSnapType = scrollSnapType;
    // The click comes right after.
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
  // The browser would drag the link below the mouse, or mark the text.
  document.addEventListener("dragstart", preventDefault, options);
  document.addEventListener("selectstart", preventDefault, options);
};

/** Lets a mouse move whatever scrolls sideways, as a finger does: a plain one has no other way. */
export const enableDragScrolling = (): void => {
  const onPress = ({ button, clientX, pointerType, target }: PointerEvent) => {
    const scroller = button === 0 && pointerType === "mouse" ? findHorizontalScroller(target) : null;
    if (scroller) startDragScrolling(scroller, clientX);
  };
  document.addEventListener("pointerdown", onPress, { capture: true });
};
