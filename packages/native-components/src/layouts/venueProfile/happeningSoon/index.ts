export { HappeningSoonDataLayer as HappeningSoon } from "./HappeningSoonDataLayer";
