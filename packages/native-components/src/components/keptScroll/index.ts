export { KeptScroll } from "./KeptScroll";
