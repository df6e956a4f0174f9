import { useQuery } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { FirstAnswer } from "../../../components/firstAnswer";
import { Friend } from "../../../components/friend";
import { LoadFailure } from "../../../components/loadFailure";
import { PeopleLoader } from "../../../components/peopleListLoader";
import { isRefused } from "../../../graphql";
import { useLastAnswer } from "../../../hooks/useLastAnswer";
import { generateGoToRoute } from "../../../utilities/navigation";
import { usersFeedQuery } from "../AddFriends.operations";
import { LetteredPeople } from "../LetteredPeople";
import { FbConnectBtn } from "./fbConnectBtn";

/** The member's friends on Facebook who have an account here. */
export const FacebookFriends = ({ accessToken }: { accessToken: string }) => {
  const navigation = useNavigation();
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
  const { answer: friends, ...state } = useLastAnswer(data?.usersFeed?.users, { loading });
  // Facebook's permission may have run out.
  if (state.hasFailed && error && isRefused(error)) {
    return (
      <LoadFailure>
        <FbConnectBtn />
      </LoadFailure>
    );
  }
  return (
    <FirstAnswer {...state} placeholder={<PeopleLoader />}>
      <LetteredPeople getKey={({ id }) => String(id)} people={friends ?? []}>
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
      </LetteredPeople>
    </FirstAnswer>
  );
};
