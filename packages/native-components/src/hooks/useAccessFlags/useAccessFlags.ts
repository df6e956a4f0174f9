import { useQuery } from "@apollo/client/react";
import { graphql } from "../../graphql";

export const accessFlagsQuery = graphql(`
  query UpdateUser_accessFlags($input: AccessFlagsInput!) {
    accessFlags(input: $input) { id token }
  }
`);

/** The features that the server has switched on for the user: `accessFlags.includes("IN_PERSON")`. */
export const useAccessFlags = () => {
  const { data, loading } = useQuery(accessFlagsQuery, {
    fetchPolicy: "cache-first",
    variables: { input: {} },
  });
  const accessFlags = data?.accessFlags?.flatMap(({ token }) => token ?? []) ?? [];
  return { accessFlags, isLoading: loading && !data };
};
