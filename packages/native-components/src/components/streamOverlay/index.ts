export { StreamOverlay } from "./StreamOverlay";
