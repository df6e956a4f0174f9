export { useBackStep } from "./useBackStep";
