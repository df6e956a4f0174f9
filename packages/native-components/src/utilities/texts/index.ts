export { emptyIfBlank } from "./emptyIfBlank";
export { getAccessibilityLabel } from "./getAccessibilityLabel";
export { getBadgeLabel } from "./getBadgeLabel";
export { getUnsentText } from "./getUnsentText";
export { isSameText } from "./isSameText";
