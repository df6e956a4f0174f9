import { ApolloLink } from "@apollo/client";
import dayjs from "dayjs";
import { OperationTypeNode } from "graphql";

/**
 * Sets the `startTime` of a query to the current time. Screens pass null instead, because the cache only
 * reuses its computed results for equal variables.
 *
 * A repeated query gets a new time. In mutations, `startTime` is that of a class, and stays as it is.
 */
export const createStartTimeLink = () =>
  new ApolloLink((operation, forward) => {
    const { input, ...others } = operation.variables;
    if (operation.operationType === OperationTypeNode.QUERY && input?.startTime !== undefined) {
      operation.variables = { ...others, input: { ...input, startTime: dayjs().unix() } };
    }
    return forward(operation);
  });
