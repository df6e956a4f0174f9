export { useLocationGate } from "./useLocationGate";
