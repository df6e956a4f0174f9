import { graphql } from "../graphql";
import { useMemberQuery } from "./member";
import { useRetainedData } from "./useRetainedData";

const userQuery = graphql(`
  query userQuery($input: UserInput!) {
    user(input: $input) { id remainingBuddyPassCount }
  }
`);

/** Returns how many passes the member can still send to friends this month. */
export const useRemainingBuddyPasses = () => {
  const { data, loading, refetch } = useMemberQuery(userQuery);
  const { retained: countRemaining, ...state } = useRetainedData(data?.user?.remainingBuddyPassCount, {
    loading,
  });
  return { ...state, countRemaining, refetch };
};
