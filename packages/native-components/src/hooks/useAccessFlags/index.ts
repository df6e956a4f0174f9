export { accessFlagsQuery, useAccessFlags } from "./useAccessFlags";
