import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    name: { color: "screens.manageQuickPicks.activityText" },
    nameActive: { color: "screens.manageQuickPicks.activityTextActive" },
    tile: { backgroundColor: "screens.manageQuickPicks.activityBackground" },
    tileActive: { backgroundColor: "screens.manageQuickPicks.activityBackgroundActive" },
  },
  main: {
    icon: { marginBottom: 10 },
    name: { fontSize: 12, textAlign: "center" },
    tile: {
      alignItems: "center",
      borderRadius: 20,
      // Lets the tiles shrink, because on the smallest phones three tiles of full width don't fit side by side.
      flexShrink: 1,
      height: 100,
      justifyContent: "center",
      marginBottom: 10,
      marginHorizontal: 5,
      width: 100,
    },
  },
});
