import { View } from "react-native";
import { Text } from "../text";
import { Overlay } from ".";

export const states = {
  "above a text": (
    <View style={{ height: 120 }}>
      <Text>The content below it</Text>
      <Overlay
        style={{ alignItems: "center", backgroundColor: "rgba(0, 0, 0, 0.5)", justifyContent: "center" }}
      >
        <Text style={{ color: "#FFFFFF" }}>What lies above</Text>
      </Overlay>
    </View>
  ),
};
