import { View } from "react-native";
import { SIZES } from "../pillButton";
import { FollowButton } from "./FollowButton";

const row = { alignItems: "flex-start", flexDirection: "row", flexWrap: "wrap", gap: 8 } as const;
const onPress = () => {};

export const states = {
  plain: (
    <View style={row}>
      <FollowButton isFavorite={false} onPress={onPress} />
      <FollowButton isFavorite onPress={onPress} />
    </View>
  ),
  condensed: (
    <View style={row}>
      <FollowButton isFavorite={false} onPress={onPress} size={SIZES.condensed} />
      <FollowButton isFavorite onPress={onPress} size={SIZES.condensed} />
    </View>
  ),
};
