import { InstructorCard } from "../../components/instructorCard";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

/** The height of the photo, the row of activities below it, and the space around them. */
export const ROW_HEIGHT = InstructorCard.DIMENSIONS.card.photoHeight + 36 + 2 * SCREEN_PADDING;

export const stylesheets = createStylesheets({
  template: { row: { borderTopColor: "border" } },
  main: {
    filters: { marginBottom: 10 },
    row: {
      borderTopWidth: 1,
      height: ROW_HEIGHT,
      marginHorizontal: SCREEN_PADDING,
      overflow: "hidden",
      paddingTop: SCREEN_PADDING,
    },
  },
});
