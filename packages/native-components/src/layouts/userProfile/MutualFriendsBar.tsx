/*
 * Shows which friends the signed-in member shares with the member on the profile, as a few photos
 * and a sentence. The fragment loads all friends of the profile's member, and isFriend marks those
 * who are also friends of the signed-in member. The bar filters by that flag first, and both the
 * photos and the text use the filtered list in the same order.
 */
import { formatCount, getFullname } from "@quorvale/core";
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { ContactImage } from "../../components/contactImage";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { graphql, type ResultOf } from "../../graphql";
import { generateGoToRoute } from "../../utilities/navigation";

const fragments = {
  user: graphql(`
    fragment UserProfileMutualFriendsBar on User {
      id
      friends { id firstname isFriend lastname photo }
    }
  `),
};

type User = ResultOf<typeof fragments.user>;
/**
 * The type of one list entry, after removing the null that the list itself may have.
 */
type Friend = NonNullable<User["friends"]>[number];

type MutualFriendsBarProps = {
  friends: readonly Friend[];
  /** The id of the member whose profile is shown. */
  userId: number;
};

/**
 * Limits the photos but not the count in the text: with five mutual friends, three photos appear
 * and the text names one friend and counts four others.
 */
const MAX_PHOTOS = 3;

const styles = StyleSheet.create({
  bar: { alignItems: "center", flexDirection: "row", gap: 6 },
  photo: { marginLeft: -2 },
  photos: { flexDirection: "row", paddingLeft: 2 },
  text: { flexShrink: 1, fontSize: 12 },
});

/** Returns the friends who are also friends of the signed-in member. */
const getMutualFriends = (friends: readonly Friend[]): Friend[] => friends.filter(({ isFriend }) => isFriend);

/**
 * Names the first friend and counts the rest. One friend gives the name alone, three give the name
 * and a count of 2, and an empty list gives an empty string.
 */
export const getFriendsWithText = ({
  friends: [first, ...others],
}: {
  friends: readonly Pick<Friend, "firstname" | "lastname">[];
}): string => {
  if (!first) return "";
  const text = `Friends with ${getFullname(first)}`;
  if (!others.length) return text;
  return `${text} and ${formatCount(others.length, "other mutual friend")}`;
};

/**
 * The friends whom the signed-in member and this member have in common. A press opens the list of all
 * friends.
 */
const MutualFriendsBarView = ({ friends, userId }: MutualFriendsBarProps) => {
  const navigation = useNavigation();
  const mutualFriends = getMutualFriends(friends);
  // Without mutual friends the bar takes up no space, so the text below always has a first friend
  // to name.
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

export const MutualFriendsBar = Object.assign(MutualFriendsBarView, { fragments });
