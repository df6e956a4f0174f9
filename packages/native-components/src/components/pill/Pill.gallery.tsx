import { View } from "react-native";
import { Pill } from ".";

export const states = {
  plain: (
    <View style={{ flexDirection: "row", gap: 8 }}>
      <Pill>Yoga</Pill>
      <Pill color="BLUE">BETA</Pill>
      <Pill textSize="body2">Cycling</Pill>
    </View>
  ),
  "with a long text": (
    <Pill>A tag is never cut: a text that is longer than its line goes on in the next one below</Pill>
  ),
};
