import { ApolloLink } from "@apollo/client";
import { omit } from "../../utilities/records";

/** Removes the distance filter from queries without a position. The server would find nothing for them. */
export const createDistanceFilterLink = () =>
  new ApolloLink((operation, forward) => {
    const { input, ...others } = operation.variables;
    if (input?.withinDistance != null && input.lat == null) {
      operation.variables = { ...others, input: omit(input, "withinDistance") };
    }
    return forward(operation);
  });
