export { useReferenceTime } from "./useReferenceTime";
