import { useApolloClient } from "@apollo/client/react";
import { retryQueries } from "../../graphql/retryQueries";
import { LoadFailure, type LoadFailureProps } from "./LoadFailure";

export const LoadFailureDataLayer = (props: LoadFailureProps) => {
  const client = useApolloClient();
  return <LoadFailure onRetry={() => retryQueries(client)} {...props} />;
};
