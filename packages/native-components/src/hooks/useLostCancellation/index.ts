export { useLostCancellation } from "./useLostCancellation";
