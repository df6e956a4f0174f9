import { useNavigation } from "@react-navigation/native";
import { Friends } from "../../components/friends";
import { goForward } from "../../utilities/navigation";
import type { VenueVisitor } from "./VenueVisitors.operations";

/** The venue's visitors. Friends of the signed-in member come first. */
export const VenueVisitors = ({ visitors }: { visitors: readonly VenueVisitor[] }) => {
  const navigation = useNavigation();
  const entries = visitors.map((user) => ({ ...user, user }));
  return (
    <Friends
      friendsOnQuorvaleTitle="FRIENDS"
      inviteToQuorvaleTitle="ALL"
      notOnQuorvale={entries.filter(({ isFriend }) => !isFriend)}
      onQuorvale={entries.filter(({ isFriend }) => isFriend)}
      onSelectFriend={({ user }) =>
        user && goForward({ navigation, params: { userId: user.id }, routeName: "UserProfile" })
      }
      shouldSort
    />
  );
};
