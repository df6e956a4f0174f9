/*
 * Queries the friends that belong to a Facebook access token and lists them by first letter, each
 * row leading to that person's profile. The query result passes through `useRetainedData`, whose
 * flags decide between placeholder, error and list. A rejected request gets the connect button
 * instead, and a successful connection stores a new token, which comes back here as the
 * `accessToken` prop.
 */
import { useQuery } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { AsyncContent } from "../../../components/asyncContent";
import { Friend } from "../../../components/friend";
import { LoadError } from "../../../components/loadError";
import { PeopleListPlaceholder } from "../../../components/peopleListLoader";
import { isRejected } from "../../../graphql";
import { useRetainedData } from "../../../hooks/useRetainedData";
import { generateGoToRoute } from "../../../utilities/navigation";
import { usersFeedQuery } from "../AddFriends.operations";
import { AlphabeticalPeopleList } from "../AlphabeticalPeopleList";
import { FbConnectBtn } from "./fbConnectBtn";

/** Lists the member's Facebook friends who also use Quorvale. */
export const FacebookFriends = ({ accessToken }: { accessToken: string }) => {
  const navigation = useNavigation();
  // The token is one of the variables, so Apollo runs the query again when a new token arrives.
  const { data, error, loading } = useQuery(usersFeedQuery, {
    variables: {
      input: {
        facebookAccessToken: accessToken,
        orderBy: [
          { direction: "DESC", field: "FRIENDS" },
          { direction: "DESC", field: "COMMON_FRIENDS" },
          { direction: "ASC", field: "PROXIMITY" },
          { direction: "ASC", field: "FIRST_NAME" },
          { direction: "ASC", field: "LAST_NAME" },
        ],
        showFacebookFriendsOnly: true,
      },
    },
  });
  const { retained: friends, ...state } = useRetainedData(data?.usersFeed?.users, { loading });
  // The Facebook access token may have expired, so offer to connect again.
  if (state.hasFailed && error && isRejected(error)) {
    // Needs both `hasFailed` and a rejection. Other failures fall through to `AsyncContent`, since
    // connecting again wouldn't help them.
    return (
      <LoadError>
        <FbConnectBtn />
      </LoadError>
    );
  }
  // The list element is created even while the placeholder shows, hence the `[]` fallback. No
  // `emptyText` is passed, so a member without matching friends sees an empty list.
  return (
    <AsyncContent {...state} placeholder={<PeopleListPlaceholder />}>
      <AlphabeticalPeopleList getKey={({ id }) => String(id)} people={friends ?? []}>
        {(user, isLast) => (
          <Friend
            isLastListItem={isLast}
            onSelect={generateGoToRoute({
              navigation,
              params: { userId: user.id },
              routeName: "UserProfile",
            })}
            user={user}
          />
        )}
      </AlphabeticalPeopleList>
    </AsyncContent>
  );
};
