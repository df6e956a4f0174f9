import { View } from "react-native";
import { FriendButton } from "./FriendButton";

const onPress = () => {};

export const states = {
  "by friendship": (
    <View style={{ alignItems: "flex-start", gap: 8 }}>
      <FriendButton friendship="invite" onPress={onPress} />
      <FriendButton friendship="none" onPress={onPress} />
      <FriendButton addFriendColor="pink" friendship="none" onPress={onPress} />
      <FriendButton friendship="sent" onPress={onPress} />
      <FriendButton friendship="received" onPress={onPress} />
      <FriendButton friendship="friends" onPress={onPress} />
    </View>
  ),
};
