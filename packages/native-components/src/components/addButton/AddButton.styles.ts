import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: {
    button: {
      backgroundColor: "screens.mySchedule.addBtnBackground",
      borderColor: "screens.mySchedule.addBtnBorder",
      borderWidth: "screens.mySchedule.addBtnBorderWidth",
    },
  },
  main: {
    button: { alignItems: "center", borderRadius: 20, height: 40, justifyContent: "center", width: 40 },
  },
});
