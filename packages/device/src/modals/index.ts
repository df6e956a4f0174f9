import { platform } from "../platform";
import { BaseModal } from "./baseModals";
import { IphoneModal } from "./IphoneModal";

export { waitForModalsToClose } from "./modalQueue";
export { isAnyModalOpen, useIsAnyModalOpen, useMarkModalOpen } from "./openModals";
export type { FullScreenModalProps } from "./types";

/**
 * The base of all modals in the app. Both on phones and in browsers, the back button calls `onRequestClose`
 * of the topmost modal.
 */
export const FullScreenModal = platform === "ios" ? IphoneModal : BaseModal;
