import { useQuery } from "@apollo/client/react";
import { graphql, type ResultOf } from "../graphql";

export const accessFlagsQuery = graphql(`
  query UpdateUser_accessFlags($input: AccessFlagsInput!) {
    accessFlags(input: $input) { id token }
  }
`);

const getFlagNames = (data?: ResultOf<typeof accessFlagsQuery>): string[] =>
  data?.accessFlags?.flatMap(({ token }) => token ?? []) ?? [];

/**
 * Returns the features that the server has enabled for the user. Example:
 * `accessFlags.includes("IN_PERSON")`.
 */
export const useAccessFlags = () => {
  const { data, loading, refetch } = useQuery(accessFlagsQuery, {
    fetchPolicy: "cache-first",
    variables: { input: {} },
  });
  return {
    accessFlags: getFlagNames(data),
    isLoading: loading && !data,
    /** Fetches the current flags. Use this for decisions that must not depend on cached flags. */
    refetchAccessFlags: async () => {
      const latest = await refetch();
      return { accessFlags: getFlagNames(latest.data), error: latest.error };
    },
  };
};
