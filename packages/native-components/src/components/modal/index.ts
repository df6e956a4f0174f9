export { ModalDataLayer as Modal } from "./ModalDataLayer";
