export { Dialog, type DialogModalProps, type DialogTexts } from "./Dialog";
