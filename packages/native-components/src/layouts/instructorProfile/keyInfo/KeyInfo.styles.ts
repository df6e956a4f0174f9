/*
 * Styles for the top of the profile, where everything is centered below a ringed photo.
 */
import { colors } from "@quorvale/colors";
import { StyleSheet } from "react-native";
import { ContactImage } from "../../../components/contactImage";
import { SCREEN_PADDING } from "../../../utilities/platform";

const RING_WIDTH = 4;

/**
 * `head` already pads both sides by `SCREEN_PADDING`. The margin of `activities` subtracts it, so
 * the pills end up 75 from the screen's edges. The photo's radius adds the ring to half the
 * photo's size: for a size of 100 it would be 54, half of the 108 that photo and ring measure
 * together.
 */
export const styles = StyleSheet.create({
  activities: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: 6,
    justifyContent: "center",
    marginHorizontal: 75 - SCREEN_PADDING,
    marginTop: 16,
  },
  // Each button needs a row of its own. Full-width buttons have `flex: 1`, which only widens them inside a
  // row.
  buttonRow: { alignSelf: "stretch", flexDirection: "row", justifyContent: "center" },
  followRow: { marginTop: 30 },
  followers: { marginTop: 10, opacity: 0.7, textAlign: "center" },
  head: { alignItems: "center", paddingBottom: 30, paddingHorizontal: SCREEN_PADDING },
  lastname: { marginTop: -3 },
  location: { fontSize: 10, marginTop: 4, opacity: 0.7, textAlign: "center" },
  name: { fontSize: 18, textAlign: "center" },
  photo: {
    borderColor: colors.blue[900],
    borderRadius: ContactImage.GIGANTIC / 2 + RING_WIDTH,
    borderWidth: RING_WIDTH,
    marginBottom: 24,
  },
  subscribeRow: { marginTop: 8 },
});
