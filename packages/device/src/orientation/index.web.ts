import { getSimulatedPhone, recordCall } from "../simulator";
import { subscribeWhenLoaded } from "../simulator/subscribeWhenLoaded";
import { createOrientationLock } from "./createOrientationLock";
import type { OrientationLock, OrientationService } from "./types";

export type { Orientation, OrientationLock } from "./types";

/**
 * Rotates the phone frame that surrounds the app in a wide browser window (`app/src/phoneFrame`). The
 * simulated phone then also reports that it is held this way.
 */
const rotateFrame = (frame: Element, lock: OrientationLock | null) => {
  frame.setAttribute("data-lock", lock ?? "");
  const heldOrientation = lock === "LANDSCAPE" ? "LANDSCAPE-LEFT" : (lock ?? "PORTRAIT");
  getSimulatedPhone("Orientation").then(
    (phone) => phone.change({ orientation: heldOrientation }),
    () => {},
  );
};

let isLandscape = false;
let lastRotation = Promise.resolve();

/**
 * Rotates the page to landscape, or back. Browsers only allow this in full screen, and full screen only after
 * a press. The whole page enters full screen, because the controls and the chat lie above the video. Safari
 * can't rotate a page, so the video just fills the window there.
 */
const rotateScreen = async (): Promise<void> => {
  if (!isLandscape) {
    if (document.fullscreenElement) await document.exitFullscreen();
  } else if (screen.orientation?.lock) {
    await document.documentElement.requestFullscreen();
    await screen.orientation.lock("landscape");
  }
};

const getCurrent = () => globalThis.phone?.state.orientation ?? "PORTRAIT";

/**
 * The orientation service in a browser. On the simulated phone, it records how the app locks the screen. To
 * rotate the phone itself, use `phone.change`.
 */
export const orientation: OrientationService = {
  getCurrent,
  listen: (onChange) => {
    const unsubscribe = subscribeWhenLoaded(getSimulatedPhone("Orientation"), (phone) =>
      phone.subscribe("orientation", onChange),
    );
    // If the user leaves full screen, the page rotates back. Report this as a change.
    const onFullscreenChange = () => {
      if (isLandscape && !document.fullscreenElement) onChange(getCurrent());
    };
    globalThis.document?.addEventListener("fullscreenchange", onFullscreenChange);
    return () => {
      unsubscribe();
      globalThis.document?.removeEventListener("fullscreenchange", onFullscreenChange);
    };
  },
  lock: createOrientationLock((lock) => {
    const frame = globalThis.frameElement;
    if (frame) rotateFrame(frame, lock);
    else {
      isLandscape = lock?.startsWith("LANDSCAPE") ?? false;
      // Ignore errors. A computer's screen can't rotate, and browsers don't allow full screen before the
      // first press.
      lastRotation = lastRotation.then(rotateScreen).catch(() => {});
    }
    recordCall("orientation", "lock", lock);
  }),
};
