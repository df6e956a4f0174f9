export { Success } from "./Success";
