/*
 * Renders a plus sign in a grey ring with a caption, as a tile for a row. A press goes through the
 * login gate before it leads to the list of instructors.
 */
import { colors } from "@quorvale/colors";
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { Icon } from "../../../components/icon";
import { Text } from "../../../components/text";
import { Touchable } from "../../../components/touchable";
import { useLoginGate } from "../../../hooks/useLoginGate";
import { generateGoToRoute } from "../../../utilities/navigation";

const GREY = colors.grey[400];

/**
 * The ring's radius is half of its 60 points, which makes it a circle. The tile is 12 points wider
 * than the ring, to give the two-line caption more room.
 */
const styles = StyleSheet.create({
  tile: { alignItems: "center", marginRight: 22, width: 72 },
  ring: {
    alignItems: "center",
    borderColor: GREY,
    borderRadius: 30,
    borderWidth: 3,
    height: 60,
    justifyContent: "center",
    marginBottom: 8,
    width: 60,
  },
  text: { fontSize: 12, textAlign: "center" },
});

/** A tile that opens the list of all instructors, so that the member can follow some. */
export const FollowInstructorsTile = () => {
  const navigation = useNavigation();
  const requireLogin = useLoginGate();
  // This only creates the navigation function. It is passed to `requireLogin` uncalled, because
  // calling it here would navigate during rendering.
  const openInstructors = generateGoToRoute({ navigation, routeName: "Instructors" });
  return (
    <Touchable onPress={() => requireLogin(openInstructors)} style={styles.tile}>
      <View style={styles.ring}>
        <Icon color={GREY} name="plus" />
      </View>
      <Text numberOfLines={2} style={styles.text}>
        Follow Instructors
      </Text>
    </Touchable>
  );
};
