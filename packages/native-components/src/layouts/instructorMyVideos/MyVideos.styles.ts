import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    add: {
      backgroundColor: "screens.mySchedule.addBtnBackground",
      borderColor: "screens.mySchedule.addBtnBorder",
      borderWidth: "screens.mySchedule.addBtnBorderWidth",
    },
  },
  main: {
    add: { alignItems: "center", borderRadius: 20, height: 40, justifyContent: "center", width: 40 },
    content: { flexGrow: 1 },
    list: { flex: 1 },
  },
});
