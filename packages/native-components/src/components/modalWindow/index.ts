export { ModalWindow, type ModalWindowProps } from "./ModalWindow";
export { PhoneWindow } from "./PhoneWindow";
