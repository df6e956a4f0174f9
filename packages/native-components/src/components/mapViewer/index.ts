export { MapViewer, SPAN } from "./MapViewer";
