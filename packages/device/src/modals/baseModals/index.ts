export { NativeModal as BaseModal } from "./NativeModal";
export { NativeModalLayer as ModalLayer } from "./NativeModalLayer";
