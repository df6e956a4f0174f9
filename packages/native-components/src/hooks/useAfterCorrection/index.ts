export { useAfterCorrection } from "./useAfterCorrection";
