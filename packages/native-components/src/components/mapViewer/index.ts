export { MapViewer } from "./MapViewer";
