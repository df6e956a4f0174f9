export { ModalDataLayer as Modal, type ModalProps } from "./ModalDataLayer";
