import { useState } from "react";
import { DOUBLE_TAP_TIME } from "../useFirstTap";
import { useHasLasted } from "../useHasLasted";

/**
 * Whether something lies over a control, or has gone so lately that the second tap of a double one would press the control.
 * Meanwhile an `Overlay` covers it.
 */
export const useAftermath = (isCovered: boolean): boolean => {
  const [hasBeenCovered, setHasBeenCovered] = useState(isCovered);
  if (isCovered && !hasBeenCovered) setHasBeenCovered(true);
  const isOver = useHasLasted(!isCovered, DOUBLE_TAP_TIME);
  return hasBeenCovered && !isOver;
};
