export { Backdrop } from "./Backdrop";
export { ModalWindow, type ModalWindowProps } from "./ModalWindow";
export { PhoneWindow } from "./PhoneWindow";
export { WindowStep } from "./WindowStep";
