export { getCountedLabel } from "./getCountedLabel";
export { getIsSameText } from "./getIsSameText";
export { getSpokenLabel } from "./getSpokenLabel";
export { getUnsentText } from "./getUnsentText";
