export { FirstAnswer } from "./FirstAnswer";
