export { useExclusiveAction } from "./useExclusiveAction";
