export { PhoneWindow } from "@quorvale/device";
export { Backdrop } from "./Backdrop";
export { ModalWindow, type ModalWindowProps } from "./ModalWindow";
