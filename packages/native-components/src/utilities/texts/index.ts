export { getAccessibilityLabel } from "./getAccessibilityLabel";
export { getBadgeLabel } from "./getBadgeLabel";
export { getIsSameText } from "./getIsSameText";
export { getUnsentText } from "./getUnsentText";
