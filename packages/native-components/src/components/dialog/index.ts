export { Dialog, type DialogTexts } from "./Dialog";
