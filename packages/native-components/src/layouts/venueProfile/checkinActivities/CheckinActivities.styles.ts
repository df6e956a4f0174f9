import { createStylesheets } from "../../../utilities/theme";

const ROW_HEIGHT = 30;

export const stylesheets = createStylesheets({
  template: { bar: { backgroundColor: "border" } },
  main: {
    bar: { borderRadius: 8, height: ROW_HEIGHT, position: "absolute" },
    // The count has the same width in every row, so that the bars beside it can be compared.
    count: { textAlign: "right", width: 42 },
    icon: { marginRight: 8, width: 16 },
    link: { marginTop: 26 },
    middle: { flex: 1, height: ROW_HEIGHT, justifyContent: "center", marginRight: 8 },
    name: { marginHorizontal: 8 },
    row: { alignItems: "center", flexDirection: "row" },
    rows: { gap: 8 },
    section: { paddingBottom: 17 },
    title: { marginBottom: 28 },
  },
});
