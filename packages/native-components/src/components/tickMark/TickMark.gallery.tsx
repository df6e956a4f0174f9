import { View } from "react-native";
import { TickMark } from ".";

export const states = {
  "empty, ticked": (
    <View style={{ flexDirection: "row", gap: 8 }}>
      <TickMark isTicked={false} />
      <TickMark isTicked />
    </View>
  ),
};
