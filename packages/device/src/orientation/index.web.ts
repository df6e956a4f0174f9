import { getSimulatedPhone, recordCall } from "../simulator";
import { subscribeWhenLoaded } from "../simulator/subscribeWhenLoaded";
import { createOrientationLock } from "./createOrientationLock";
import type { OrientationLock, OrientationService } from "./types";

export type { Orientation, OrientationLock } from "./types";

/**
 * Rotates the phone that is drawn around the app in a wide browser window (`app/src/phoneFrame`). This phone always turns with
 * its screen, so the simulated phone reports that it is held in the same way.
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
 * Rotates the page. Browsers only allow this in full screen, which they only allow after a press. The whole page enters full
 * screen, because the controls and the chat lie above the video. Safari can't rotate a page: there, the video just fills the
 * window.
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
 * The orientation in a browser. The simulated phone records how the app locks the screen. To rotate the phone itself, use
 * `phone.change`.
 */
export const orientation: OrientationService = {
  getCurrent,
  listen: (onChange) => {
    const unsubscribe = subscribeWhenLoaded(getSimulatedPhone("Orientation"), (phone) =>
      phone.subscribe("orientation", onChange),
    );
    // If the user leaves full screen with the phone's own button, the page rotates back as well.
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
      // This fails on a computer, whose screen can't rotate, and if the user hasn't pressed anything, as browsers then deny full
      // screen.
      lastRotation = lastRotation.then(rotateScreen).catch(() => {});
    }
    recordCall("orientation", "lock", lock);
  }),
};
