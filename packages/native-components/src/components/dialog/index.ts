export { Dialog, type DialogTexts, type DialogWindowProps } from "./Dialog";
