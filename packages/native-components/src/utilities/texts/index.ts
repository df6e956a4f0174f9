export { getIsSameText } from "./getIsSameText";
export { getUnsentText } from "./getUnsentText";
