export { FindMyClassDataLayer as FindMyClass } from "./FindMyClassDataLayer";
