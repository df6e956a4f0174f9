import { SCREEN_PADDING } from "../../../utilities/platform";
import { VISITOR_OUTER_WIDTH } from "./Visitors.styles";

/** How far the row extends beyond the left edge of the section's content, in points. */
const OUTDENT = 4;

/**
 * Returns the visitors who fit into the row, and the number of all others. A button shows this number, for
 * example as "+12".
 */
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
  const shown = visitors.slice(0, Math.floor((width - VISITOR_OUTER_WIDTH) / VISITOR_OUTER_WIDTH));
  return { remaining: total - shown.length, shown };
};
