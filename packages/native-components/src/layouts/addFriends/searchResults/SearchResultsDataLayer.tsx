/*
 * Turns the search text into a query and passes its result to `SearchResults`. One query serves
 * both modes: a null search asks for suggestions.
 */
import { useQuery } from "@apollo/client/react";
import { filterOutUsersWithoutNames } from "@quorvale/core";
import { useNavigation } from "@react-navigation/native";
import { useRetainedData } from "../../../hooks/useRetainedData";
import { goForward, registerLink } from "../../../utilities/navigation";
import { usersFeedQuery } from "../AddFriends.operations";
import { SearchResults } from "./SearchResults";

const MIN_SEARCH_LENGTH = 3;

/** Shows the members who match the search text. If the text is too short, shows suggested members. */
export const SearchResultsDataLayer = ({ search }: { search: string }) => {
  const navigation = useNavigation();
  registerLink("UserProfile");
  // "ab" has two characters and becomes null, while "abc" is searched for.
  const searchText = search.length < MIN_SEARCH_LENGTH ? null : search;
  const { data, loading } = useQuery(usersFeedQuery, { variables: { input: { search: searchText } } });
  // `filters` changes only when the effective search does. Typing "a" and then "ab" keeps it at ""
  // and leaves the query variables unchanged, so no new request is sent.
  const { retained: users, ...state } = useRetainedData(data?.usersFeed?.users, {
    filters: searchText ?? "",
    loading,
  });
  return (
    <SearchResults
      {...state}
      areSuggestions={searchText === null}
      onSelectUser={(userId) => goForward({ navigation, params: { userId }, routeName: "UserProfile" })}
      users={filterOutUsersWithoutNames(users)}
    />
  );
};
