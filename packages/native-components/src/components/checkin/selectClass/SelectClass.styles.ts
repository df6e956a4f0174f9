import { colors } from "@quorvale/colors";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    option: { borderColor: "border" },
    ring: { borderColor: "text" },
    ringSelected: {
      backgroundColor: "components.checkin.selectedClassBtnBackground",
      borderColor: "components.checkin.selectedClassBtnBackground",
    },
  },
  main: {
    buttons: { gap: 8, paddingHorizontal: SCREEN_PADDING, paddingTop: 8 },
    changeLocation: { marginTop: 16 },
    loadError: { marginVertical: 24 },
    icon: {
      alignItems: "center",
      backgroundColor: colors.pink[600],
      borderRadius: 28,
      height: 56,
      justifyContent: "center",
      marginBottom: 16,
      width: 56,
    },
    name: { fontSize: 24, textAlign: "center" },
    option: {
      alignItems: "center",
      borderBottomWidth: 1,
      flexDirection: "row",
      marginHorizontal: SCREEN_PADDING,
      minHeight: 62,
      paddingVertical: 12,
    },
    optionDetail: { fontSize: 12, marginTop: 2, opacity: 0.5 },
    optionName: { fontSize: 14 },
    optionTexts: { flex: 1 },
    ring: {
      alignItems: "center",
      borderRadius: 11,
      borderWidth: 2,
      height: 22,
      justifyContent: "center",
      marginRight: 12,
      width: 22,
    },
    title: { fontSize: 12, marginHorizontal: SCREEN_PADDING, marginTop: 32, opacity: 0.5 },
    venue: { alignItems: "center", paddingHorizontal: SCREEN_PADDING },
    visits: { fontSize: 14, marginTop: 4, opacity: 0.8, textAlign: "center" },
  },
});
