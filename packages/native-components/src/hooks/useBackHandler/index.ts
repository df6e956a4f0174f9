export { useBackHandler } from "./useBackHandler";
