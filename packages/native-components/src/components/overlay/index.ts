export { Overlay } from "./Overlay";
