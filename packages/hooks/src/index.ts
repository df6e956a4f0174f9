export { useIsAppActive } from "./useIsAppActive";
export { useIsOpen } from "./useIsOpen";
export { useSelectedPeople } from "./useSelectedPeople";
export { useStateWithPrevious } from "./useStateWithPrevious";
export { type Breakpoint, useWidth } from "./useWidth";
