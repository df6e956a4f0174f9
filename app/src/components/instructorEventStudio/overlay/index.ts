export { OverlayDataLayer as Overlay } from "./OverlayDataLayer";
