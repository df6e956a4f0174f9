import { useApolloClient } from "@apollo/client/react";
import { refetchFailedQueries } from "../../graphql/refetchFailedQueries";
import { LoadFailure, type LoadFailureProps } from "./LoadFailure";

export const LoadFailureDataLayer = (props: LoadFailureProps) => {
  const client = useApolloClient();
  return <LoadFailure onRetry={() => refetchFailedQueries(client)} {...props} />;
};
