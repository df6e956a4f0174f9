import { useApolloClient } from "@apollo/client/react";
import type { StyleProp, ViewStyle } from "react-native";
import { retryQueries } from "../../graphql/retryQueries";
import { LoadFailure } from "./LoadFailure";

export const LoadFailureDataLayer = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const client = useApolloClient();
  return <LoadFailure onRetry={() => retryQueries(client)} style={style} />;
};
