export { useIsAppActive } from "./useIsAppActive";
