export { askToRepeat } from "./askToRepeat";
export { createLostRequest } from "./lostRequest";
export { sendAndCheck } from "./sendAndCheck";
