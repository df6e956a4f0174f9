import { graphql } from "../../graphql";
import { useMemberQuery } from "../member";
import { useLastAnswer } from "../useLastAnswer";

const userQuery = graphql(`
  query userQuery($input: UserInput!) {
    user(input: $input) { id remainingBuddyPassCount }
  }
`);

/** How many passes the member can still send to friends this month. */
export const useRemainingBuddyPasses = () => {
  const { data, loading, refetch } = useMemberQuery(userQuery);
  const { answer: countRemaining, ...state } = useLastAnswer(data?.user?.remainingBuddyPassCount, {
    loading,
  });
  /** Asks again, and gives the number that is then known. */
  const refetchCount = async () => (await refetch()).data?.user?.remainingBuddyPassCount;
  return { ...state, countRemaining, refetchCount };
};
