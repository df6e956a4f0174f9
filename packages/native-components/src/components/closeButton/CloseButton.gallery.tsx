/*
 * Samples of the close button. The one on black shows that `iconStyle` recolors the cross and
 * `style` recolors the ring.
 */
import { View } from "react-native";
import { CloseButton } from ".";

const onPress = () => {};

export const states = {
  plain: <CloseButton onPress={onPress} />,
  disabled: <CloseButton disabled onPress={onPress} />,
  "over a video": (
    <View style={{ backgroundColor: "#000000", padding: 16 }}>
      <CloseButton
        iconStyle={{ tintColor: "#FFFFFF" }}
        onPress={onPress}
        style={{ borderColor: "#FFFFFF" }}
      />
    </View>
  ),
};
