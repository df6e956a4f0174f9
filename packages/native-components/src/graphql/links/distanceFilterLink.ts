import { ApolloLink } from "@apollo/client";
import { omit } from "../../utilities/records";

/**
 * Removes the distance filter from queries without a position, because the server would find nothing for
 * them. The cache still stores the response under the variables that the screen has passed.
 */
export const createDistanceFilterLink = () =>
  new ApolloLink((operation, forward) => {
    const { input, ...others } = operation.variables;
    if (input?.withinDistance != null && input.lat == null) {
      operation.variables = { ...others, input: omit(input, "withinDistance") };
    }
    return forward(operation);
  });
