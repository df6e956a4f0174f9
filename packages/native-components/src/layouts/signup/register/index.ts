export { RegisterDataLayer as Register } from "./RegisterDataLayer";
