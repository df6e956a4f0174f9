import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { list: { borderTopColor: "border" } },
  main: {
    content: { flexGrow: 1 },
    dot: { marginRight: 6 },
    empty: { alignItems: "center", flex: 1, justifyContent: "center" },
    list: { borderTopWidth: 1, flex: 1 },
    // Moves the dot that marks unread messages into the screen's margin.
    row: { marginLeft: -8 },
  },
});
