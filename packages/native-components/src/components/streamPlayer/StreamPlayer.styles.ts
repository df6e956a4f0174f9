/*
 * Holds the styles of the video and of the message that replaces it: fixed ones under `main`, and
 * under `template` the border colour, given by name.
 */
import { createStylesheets } from "../../utilities/theme";

export const stylesheets = createStylesheets({
  template: { message: { borderBottomColor: "border" } },
  main: {
    message: {
      alignItems: "center",
      backgroundColor: "#000000",
      borderBottomWidth: 1,
      flex: 1,
      justifyContent: "center",
    },
    messageText: { color: "rgba(255, 255, 255, 0.5)", marginTop: 6, textAlign: "center" },
    messageTitle: { color: "#FFFFFF", fontSize: 16, textAlign: "center" },
    video: { backgroundColor: "#000000", flex: 1 },
  },
});
