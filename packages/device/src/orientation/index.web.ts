import { getSimulatedPhone, noteCall } from "../simulator";
import { startOnPhone } from "../simulator/startOnPhone";
import { createLocks } from "./locks";
import type { OrientationLock, OrientationService } from "./types";

export type { Orientation, OrientationLock } from "./types";

/**
 * In a wide window a phone stands around the app's own one (`app/src/phoneFrame`), and turns with its screen. So it is held
 * as its screen is.
 */
const turnFrame = (lock: OrientationLock | null) => {
  const frame = globalThis.frameElement;
  if (!frame) return;
  frame.setAttribute("data-lock", lock ?? "");
  const held = lock === "LANDSCAPE" ? "LANDSCAPE-LEFT" : (lock ?? "PORTRAIT");
  getSimulatedPhone("Orientation").then(
    (phone) => phone.change({ orientation: held }),
    () => {},
  );
};

/** The simulated phone notes how the app holds its screen. The phone itself is turned with `phone.change`. */
export const orientation: OrientationService = {
  getCurrent: () => globalThis.phone?.answers.orientation ?? "PORTRAIT",
  listen: (onChange) =>
    startOnPhone(getSimulatedPhone("Orientation"), (phone) => phone.follow("orientation", onChange)),
  lock: createLocks((lock) => {
    turnFrame(lock);
    noteCall("orientation", "lock", lock);
  }),
};
