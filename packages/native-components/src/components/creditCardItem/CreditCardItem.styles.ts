/*
 * Styles for a saved card's row, with the theme-dependent border colors under `template` and the
 * fixed layout under `main`.
 */
import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../utilities/theme";

/**
 * Preferred width of the row. Its `maxWidth` of 100% lets it become narrower in a small container.
 */
export const WIDTH = 300;

/**
 * The border is 2 wide whether or not the row is selected, so selecting it changes the border's
 * color without shifting the content. The circle's radius is half of its side of 15.
 */
export const stylesheets = createStylesheets({
  template: {
    row: { borderColor: "border" },
    rowSelected: { borderColor: colors.blue[600] },
  },
  main: {
    row: {
      alignItems: "center",
      borderRadius: 8,
      borderWidth: 2,
      flexDirection: "row",
      justifyContent: "space-between",
      marginBottom: 7,
      maxWidth: "100%",
      paddingHorizontal: 16,
      paddingVertical: 18,
      width: WIDTH,
    },
    rowExpired: { opacity: 0.68 },
    half: { alignItems: "center", flexDirection: "row" },
    circle: {
      alignItems: "center",
      borderRadius: 7.5,
      height: 15,
      justifyContent: "center",
      marginRight: 8,
      width: 15,
    },
    circleSelected: { backgroundColor: colors.blue[600] },
    number: { fontSize: 14 },
    expiry: { fontSize: 10, marginRight: 8, opacity: 0.8 },
  },
});
