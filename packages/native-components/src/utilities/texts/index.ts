export { getSpokenLabel } from "./getSpokenLabel";
export { getUnsentText } from "./getUnsentText";
