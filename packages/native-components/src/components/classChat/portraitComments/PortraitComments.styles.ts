import { SCREEN_PADDING } from "../../../utilities/platform";
import { createStylesheets } from "../../../utilities/theme";

const WHITE = "#FFFFFF";
const FAINT_WHITE = "rgba(255, 255, 255, 0.25)";
const CLOSE_SIZE = 32;
const TIP_SIZE = 42;

export const stylesheets = createStylesheets({
  template: {
    containerOnPage: { backgroundColor: "background" },
    controlOnPage: { backgroundColor: "transparent", borderColor: "border" },
  },
  main: {
    bar: { flexDirection: "row", gap: 8, paddingHorizontal: SCREEN_PADDING, paddingTop: SCREEN_PADDING },
    close: { borderColor: FAINT_WHITE, borderRadius: CLOSE_SIZE / 2, height: CLOSE_SIZE, width: CLOSE_SIZE },
    closeIcon: { tintColor: WHITE },
    container: { backgroundColor: "#000000", flex: 1 },
    controlOnPage: { borderWidth: 1 },
    field: { borderColor: FAINT_WHITE, borderWidth: 1, flex: 1 },
    list: { flex: 1 },
    mood: { backgroundColor: "rgba(255, 255, 255, 0.15)" },
    moods: { paddingHorizontal: SCREEN_PADDING },
    moodsArea: { flexGrow: 0, marginTop: SCREEN_PADDING },
    name: { color: WHITE, fontSize: 16, lineHeight: 22 },
    tip: {
      alignItems: "center",
      borderRadius: TIP_SIZE / 2,
      borderWidth: 1,
      height: TIP_SIZE,
      justifyContent: "center",
      width: TIP_SIZE,
    },
    title: {
      alignItems: "center",
      borderBottomColor: FAINT_WHITE,
      borderBottomWidth: 1,
      flexDirection: "row",
      gap: 12,
      paddingHorizontal: SCREEN_PADDING,
      paddingVertical: 10,
    },
    titleTexts: { flex: 1 },
    views: { color: WHITE, fontSize: 12, lineHeight: 17, opacity: 0.7 },
  },
});
