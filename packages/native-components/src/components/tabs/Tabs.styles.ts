import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";
import { isIos } from "../../utilities/platform";

export const styles = StyleSheet.create({
  container: {
    alignItems: "center",
    alignSelf: "center",
    flexDirection: "row",
    // The height of a tab. So the row doesn't grow when its tabs appear late.
    minHeight: 53,
    width: "100%",
  },
  button: { alignItems: "center", flex: 1, flexDirection: "row", justifyContent: "center" },
  picture: { marginRight: 6, marginTop: -3 },
  text: {
    flexShrink: 1,
    fontSize: 15,
    lineHeight: 50,
    textAlign: "center",
    ...(isIos ? { paddingTop: 3 } : { paddingBottom: 3 }),
  },
  underline: {
    backgroundColor: colors.pink[600],
    borderRadius: 3,
    height: 5,
    position: "absolute",
    top: 51,
  },
});
