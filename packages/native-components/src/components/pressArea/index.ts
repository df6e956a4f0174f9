export { PressArea } from "./PressArea";
