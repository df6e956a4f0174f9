export { useLoginGate } from "./useLoginGate";
