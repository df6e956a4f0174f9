export { useGoToTip } from "./useGoToTip";
