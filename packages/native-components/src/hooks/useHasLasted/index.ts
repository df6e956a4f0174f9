export { useHasLasted } from "./useHasLasted";
