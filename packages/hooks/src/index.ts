export { useIsAppActive } from "./useIsAppActive";
export { useIsMounted } from "./useIsMounted";
export { useIsOpen } from "./useIsOpen";
export { useOnReturn } from "./useOnReturn";
export { useReader } from "./useReader";
export { useScreenReader } from "./useScreenReader";
export { useSelectedPeople } from "./useSelectedPeople";
export { useStateWithPrevious } from "./useStateWithPrevious";
export { type Breakpoint, useWidth } from "./useWidth";
