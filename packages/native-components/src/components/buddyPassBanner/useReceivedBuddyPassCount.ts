import { skipToken, useQuery } from "@apollo/client/react";
import { graphql } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";

/** Whatever may have used a pass asks for this one again, by its name. */
const buddyPassesQuery = graphql(`
  query BuddyPassBanner_userQuery($input: UserInput!) {
    user(input: $input) { id receivedBuddyPasses { id redeemedTime } }
  }
`);

/** How many of the passes that friends sent to the member are unused. */
export const useReceivedBuddyPassCount = ({ isSkipped = false } = {}) => {
  const id = useAuthorizedUserId();
  const { data, loading } = useQuery(
    buddyPassesQuery,
    id == null || isSkipped ? skipToken : { variables: { input: { id } } },
  );
  const passes = data?.user?.receivedBuddyPasses?.filter(({ redeemedTime }) => redeemedTime === null) ?? [];
  return { count: passes.length, isLoading: loading && !data };
};
