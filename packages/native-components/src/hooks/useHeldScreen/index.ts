export { useHeldScreen } from "./useHeldScreen";
