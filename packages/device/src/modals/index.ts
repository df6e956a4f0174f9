import { platform } from "../platform";
import { Frame } from "./frames";
import { IphoneModal } from "./IphoneModal";

export { waitForModalsToClose } from "./modalQueue";
export { isAnyModalOpen, useIsAnyModalOpen, useMarkModalOpen } from "./openModals";
export type { FullScreenModalProps } from "./types";

/** What every window of the app is built on: the back button asks the one on top, in a browser as on a phone. */
export const FullScreenModal = platform === "ios" ? IphoneModal : Frame;
