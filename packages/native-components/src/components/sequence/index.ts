export { Sequence } from "./Sequence";
export type { Part } from "./Sequence.utils";
export { useInTurn } from "./useInTurn";
export { MOMENT, useSettled } from "./useSettled";
