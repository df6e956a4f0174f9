import { colors } from "@quorvale/colors";
import { createStylesheets } from "../../utilities/theme";
import { WIDTH } from "../creditCardItem/CreditCardItem.styles";

export const stylesheets = createStylesheets({
  template: { cardField: { borderColor: "border" } },
  main: {
    area: { width: "100%" },
    cardField: {
      borderRadius: 8,
      borderWidth: 2,
      maxWidth: "100%",
      // Reserves space for the card field, so that the content below doesn't move when the field loads.
      minHeight: 56,
      paddingHorizontal: 12,
      paddingVertical: 4,
      width: WIDTH,
    },
    column: { alignItems: "center", width: "100%" },
    hidden: { opacity: 0 },
    link: { color: colors.blue[600], fontSize: 14, textAlign: "center" },
    linkAbove: { marginBottom: 14 },
    linkArea: { justifyContent: "center", minHeight: 44 },
    linkBelow: { marginTop: 16 },
    loadingBox: { height: 62, marginBottom: 7, marginHorizontal: 8 },
    loadingBoxes: { alignSelf: "stretch" },
    saveCard: { marginTop: 10, opacity: 0.8 },
    sending: { height: 62, left: 0, position: "absolute", right: 0, top: 0 },
  },
});
