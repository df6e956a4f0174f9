export { useEndPadding } from "./useEndPadding";
