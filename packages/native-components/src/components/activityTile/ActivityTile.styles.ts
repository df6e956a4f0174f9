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
      // On the smallest phones, three tiles only fit side by side if they shrink.
      flexShrink: 1,
      height: 100,
      justifyContent: "center",
      marginBottom: 10,
      marginHorizontal: 5,
      width: 100,
    },
  },
});
