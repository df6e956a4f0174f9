export { useTurn } from "./useTurn";
