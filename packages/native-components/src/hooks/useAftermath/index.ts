export { useAftermath } from "./useAftermath";
