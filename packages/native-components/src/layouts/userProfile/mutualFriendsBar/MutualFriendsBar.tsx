/*
 * Turns the full friends list of a member into a row of small photos and a sentence, both fed by
 * the same filtered list. The filtering and the wording are in the utilities, while this component
 * decides on visibility, the number of photos and the navigation.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { ContactImage } from "../../../components/contactImage";
import { Text } from "../../../components/text";
import { Touchable } from "../../../components/touchable";
import { generateGoToRoute } from "../../../utilities/navigation";
import type { Friend } from "./MutualFriendsBar.fragments";
import { getFriendsWithText, getMutualFriends } from "./MutualFriendsBar.utils";

type MutualFriendsBarProps = {
  friends: readonly Friend[];
  /** Whose friends they are. */
  userId: number;
};

/**
 * Limits the photos but not the text. With five mutual friends, three photos appear and the text
 * names one friend and counts 4 others.
 */
const MAX_PHOTOS = 3;

/**
 * Each photo moves 2 points to the left to overlap the one before. The padding of the row makes up
 * for that shift on the first photo.
 */
const styles = StyleSheet.create({
  bar: { alignItems: "center", flexDirection: "row", gap: 6 },
  photo: { marginLeft: -2 },
  photos: { flexDirection: "row", paddingLeft: 2 },
  text: { flexShrink: 1, fontSize: 12 },
});

/** Whom the viewer and the member both know. It leads to all friends of the member. */
export const MutualFriendsBar = ({ friends, userId }: MutualFriendsBarProps) => {
  const navigation = useNavigation();
  const mutualFriends = getMutualFriends(friends);
  // With nobody in common there is no bar at all, so the text below has a first friend to name.
  if (!mutualFriends.length) return null;
  return (
    <Touchable
      hitSlop={12}
      onPress={generateGoToRoute({
        navigation,
        params: { friendId: userId },
        routeName: "FriendsOfFriend",
      })}
      style={styles.bar}
    >
      <View style={styles.photos}>
        {mutualFriends.slice(0, MAX_PHOTOS).map((friend) => (
          <ContactImage containerStyle={styles.photo} key={friend.id} size="tiny" user={friend} />
        ))}
      </View>
      <Text style={styles.text}>{getFriendsWithText({ friends: mutualFriends })}</Text>
    </Touchable>
  );
};
