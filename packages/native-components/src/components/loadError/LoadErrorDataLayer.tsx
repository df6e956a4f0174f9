import { useApolloClient } from "@apollo/client/react";
import { refetchFailedQueries } from "../../graphql/refetchFailedQueries";
import { LoadError, type LoadErrorProps } from "./LoadError";

export const LoadErrorDataLayer = (props: LoadErrorProps) => {
  const client = useApolloClient();
  return <LoadError onRetry={() => refetchFailedQueries(client)} {...props} />;
};
