/*
 * Shows the avatar with a name at four sizes, and without a user: small, pressable at the default
 * size, and with another icon.
 */
import { View } from "react-native";
import { Avatar } from ".";

const row = { alignItems: "center", flexDirection: "row", gap: 8 } as const;

export const states = {
  sizes: (
    <View style={row}>
      {[14, 40, 48, 80].map((size) => (
        <Avatar key={size} size={size} user={{ firstname: "Anna", lastname: "Lee" }} />
      ))}
    </View>
  ),
  nobody: (
    <View style={row}>
      <Avatar size={14} />
      <Avatar onPress={() => {}} />
      <Avatar icon="bell" />
    </View>
  ),
};
