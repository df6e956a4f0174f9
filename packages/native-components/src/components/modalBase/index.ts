export { Backdrop } from "./Backdrop";
export { CenteredModal, type CenteredModalProps } from "./CenteredModal";
export { FullScreenModal } from "./FullScreenModal";
export { ModalStep } from "./ModalStep";
