export { DEFAULT_MAP_SPAN, MapViewer } from "./MapViewer";
