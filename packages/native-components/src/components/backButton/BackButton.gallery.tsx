/*
 * Shows the back button in its normal and overlay colors. The handler keeps it visible without a
 * previous screen.
 */
import { View } from "react-native";
import { BackButton } from ".";

const onPress = () => {};

export const states = {
  plain: <BackButton onPress={onPress} style={{ alignSelf: "flex-start" }} />,
  "over a photo": (
    <View style={{ backgroundColor: "#7A9A6B", padding: 16 }}>
      <BackButton onPress={onPress} showOverlay style={{ alignSelf: "flex-start" }} />
    </View>
  ),
};
