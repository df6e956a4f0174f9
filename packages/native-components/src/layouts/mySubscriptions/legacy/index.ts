export { Legacy } from "./Legacy";
