export { Sequence } from "./Sequence";
export type { Part } from "./Sequence.utils";
export { useSettled } from "./useSettled";
