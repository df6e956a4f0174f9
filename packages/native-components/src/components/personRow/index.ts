export { PersonRow } from "./PersonRow";
export { usePersonMoves } from "./usePersonMoves";
