import { useQuery } from "@apollo/client/react";
import { filterOutUsersWithoutNames } from "@quorvale/core";
import { useNavigation } from "@react-navigation/native";
import { useLastAnswer } from "../../../hooks/useLastAnswer";
import { goForward } from "../../../utilities/navigation";
import { usersFeedQuery } from "../AddFriends.operations";
import { SearchResults } from "./SearchResults";

const SHORTEST_SEARCH = 3;

/** The members whom a text finds; below three characters those whom the server suggests. */
export const SearchResultsDataLayer = ({ search }: { search: string }) => {
  const navigation = useNavigation();
  const searched = search.length < SHORTEST_SEARCH ? null : search;
  const { data, loading } = useQuery(usersFeedQuery, { variables: { input: { search: searched } } });
  const { answer: users, ...state } = useLastAnswer(data?.usersFeed?.users, {
    filters: searched ?? "",
    loading,
  });
  return (
    <SearchResults
      {...state}
      areSuggestions={searched === null}
      onSelectUser={(userId) => goForward({ navigation, params: { userId }, routeName: "UserProfile" })}
      users={filterOutUsersWithoutNames(users)}
    />
  );
};
