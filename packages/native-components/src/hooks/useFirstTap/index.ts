export { DOUBLE_TAP_TIME, useFirstTap } from "./useFirstTap";
