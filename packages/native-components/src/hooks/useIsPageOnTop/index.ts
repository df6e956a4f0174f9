export { useIsPageOnTop } from "./useIsPageOnTop";
