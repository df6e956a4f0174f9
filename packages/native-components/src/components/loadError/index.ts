export { LoadErrorDataLayer as LoadError } from "./LoadErrorDataLayer";
