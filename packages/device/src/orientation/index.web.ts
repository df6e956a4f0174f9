import { getSimulatedPhone, recordCall } from "../simulator";
import { subscribeWhenLoaded } from "../simulator/subscribeWhenLoaded";
import { createOrientationLock } from "./createOrientationLock";
import type { OrientationLock, OrientationService } from "./types";

export type { Orientation, OrientationLock } from "./types";

/**
 * In a wide window a phone stands around the app's own one (`app/src/phoneFrame`), and turns with its screen. So it is held
 * as its screen is.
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
 * Browsers turn a page only in full screen, and grant that after a press. It takes the whole page, as controls and chat lie
 * over the film. In Safari, which turns none, a film just fills the window.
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

/** The simulated phone notes how the app holds its screen. The phone itself is turned with `phone.change`. */
export const orientation: OrientationService = {
  getCurrent,
  listen: (onChange) => {
    const unsubscribe = subscribeWhenLoaded(getSimulatedPhone("Orientation"), (phone) =>
      phone.subscribe("orientation", onChange),
    );
    // Whoever leaves the full screen with the phone's own button has turned the page back.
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
      // A computer's screen doesn't turn, and a page that turns by itself gets no full screen.
      lastRotation = lastRotation.then(rotateScreen).catch(() => {});
    }
    recordCall("orientation", "lock", lock);
  }),
};
