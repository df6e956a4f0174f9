import { SCREEN_PADDING } from "../../../utilities/platform";
import { SLOT_WIDTH } from "./Visitors.styles";

/** The row begins this much left of the section's content. */
const OUTDENT = 4;

/** Whom the row has room for beside the bubble, and how many the bubble stands for. */
export const getVisibleVisitors = <Visitor>({
  screenWidth,
  total,
  visitors,
}: {
  screenWidth: number;
  total: number;
  visitors: readonly Visitor[];
}) => {
  const width = screenWidth - 2 * (SCREEN_PADDING - OUTDENT);
  const shown = visitors.slice(0, Math.floor((width - SLOT_WIDTH) / SLOT_WIDTH));
  return { remaining: total - shown.length, shown };
};
