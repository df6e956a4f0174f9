import { createStylesheets } from "../../utilities/theme";

const TILE_SIZE = 70;
const MARGIN = 10;

export const stylesheets = createStylesheets({
  template: {
    icon: { tintColor: "screens.explore.quickPickIcon" },
    iconSelected: { tintColor: "screens.explore.quickPickSelectedIcon" },
    name: { color: "screens.explore.quickPickText" },
    nameSelected: { color: "screens.explore.quickPickSelectedText" },
    tileAdd: { backgroundColor: "border" },
    tileSelected: { backgroundColor: "screens.explore.quickPickSelectedBackground" },
  },
  main: {
    icon: { height: 35, marginBottom: 7, marginTop: 5, width: 35 },
    // The padding is for iPhones, which would cut off the tops of the letters at such a small line height.
    name: { fontSize: 11, lineHeight: 11, marginTop: -2, paddingTop: 2, textAlign: "center" },
    plus: { fontSize: 25, height: 25, lineHeight: 25 },
    // The list has its full height even before the tiles load. Otherwise the content below would move.
    list: { flexGrow: 0, height: TILE_SIZE + 2 * MARGIN },
    row: { alignItems: "center", justifyContent: "center", marginVertical: MARGIN, paddingHorizontal: 10 },
    tile: {
      alignItems: "center",
      borderRadius: TILE_SIZE / 2,
      height: TILE_SIZE,
      marginHorizontal: 5,
      width: TILE_SIZE,
    },
    tileAdd: { justifyContent: "center" },
  },
});
