/*
 * Shows the check mark in both states, side by side.
 */
import { View } from "react-native";
import { CheckMark } from ".";

export const states = {
  "empty, ticked": (
    <View style={{ flexDirection: "row", gap: 8 }}>
      <CheckMark isChecked={false} />
      <CheckMark isChecked />
    </View>
  ),
};
