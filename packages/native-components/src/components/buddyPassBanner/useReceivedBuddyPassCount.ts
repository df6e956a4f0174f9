import { skipToken, useQuery } from "@apollo/client/react";
import { graphql } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";

/** Other modules refetch this query by its name after a pass may have been used. */
const buddyPassesQuery = graphql(`
  query BuddyPassBanner_userQuery($input: UserInput!) {
    user(input: $input) { id receivedBuddyPasses { id redeemedTime } }
  }
`);

/** Returns how many unused buddy passes the member has received from friends. */
export const useReceivedBuddyPassCount = ({ isSkipped = false } = {}) => {
  const id = useAuthorizedUserId();
  const { data, loading } = useQuery(
    buddyPassesQuery,
    id == null || isSkipped ? skipToken : { variables: { input: { id } } },
  );
  const passes = data?.user?.receivedBuddyPasses?.filter(({ redeemedTime }) => redeemedTime === null) ?? [];
  return { count: passes.length, isLoading: loading && !data };
};
