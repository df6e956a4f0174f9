export { usePositionGate } from "./usePositionGate";
