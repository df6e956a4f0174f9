import { ContactImage } from "../../../components/contactImage";
import { SCREEN_PADDING, SCREEN_WIDTH } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";
import { COLUMN_WIDTH } from "../EventProfile.styles";

const PERSON_WIDTH = 51;
const GAP = 16;

/** How many people fit into the row. The circle after them shows how many others there are. */
export const MAX_SHOWN_PEOPLE = Math.floor(
  (Math.min(SCREEN_WIDTH, COLUMN_WIDTH) - PERSON_WIDTH) / (PERSON_WIDTH + GAP),
);

const circle = {
  borderRadius: ContactImage.MEDIUM / 2,
  height: ContactImage.MEDIUM,
  width: ContactImage.MEDIUM,
};

export const stylesheets = createStylesheets({
  template: {
    bubble: { backgroundColor: "screens.eventProfile.bottomButtonsBorder" },
    linkText: { color: "linkText" },
  },
  main: {
    bubble: { ...circle, alignItems: "center", justifyContent: "center" },
    bubbleText: { fontSize: 14 },
    link: { alignSelf: "center", height: 44, justifyContent: "center" },
    loadingCircle: circle,
    loadingLink: { height: 12, width: 120 },
    name: { fontSize: 10, lineHeight: 12, marginTop: 4 },
    // Lets the columns shrink a little, because with the circle they are slightly wider than the row.
    person: {
      alignItems: "center",
      flexShrink: 1,
      height: ContactImage.MEDIUM + 16,
      marginRight: GAP,
      width: PERSON_WIDTH,
    },
    // The first column is wider than its photo. The margin aligns the photo with the other texts.
    row: {
      flexDirection: "row",
      marginLeft: SCREEN_PADDING - (PERSON_WIDTH - ContactImage.MEDIUM) / 2,
      marginRight: SCREEN_PADDING,
    },
    section: { paddingBottom: 8, paddingTop: 20 },
  },
});
