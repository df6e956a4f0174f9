export { useOptimisticValue } from "./useOptimisticValue";
