import { getSimulatedPhone, noteCall } from "../simulator";
import { startOnPhone } from "../simulator/startOnPhone";
import { createLocks } from "./locks";
import type { OrientationService } from "./types";

export type { Orientation, OrientationLock, OrientationService } from "./types";

/** A window doesn't turn. The simulated phone notes how the app holds its screen, and a test turns it by hand. */
export const orientation: OrientationService = {
  getCurrent: () => globalThis.phone?.answers.orientation ?? "PORTRAIT",
  listen: (onChange) =>
    startOnPhone(getSimulatedPhone("Orientation"), (phone) => phone.follow("orientation", onChange)),
  lock: createLocks((lock) => noteCall("orientation", "lock", lock)),
};
