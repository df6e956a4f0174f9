import { GRAPHQL_ERROR } from "../../graphql";

/** What the person reads for each refusal of the server. */
const REFUSALS: { readonly [message: string]: string | undefined } = {
  [`${GRAPHQL_ERROR}: firstname and lastname cannot be longer than 30 characters`]:
    "Firstname and lastname cannot be longer than 30 characters",
  [`${GRAPHQL_ERROR}: firstname is required`]: "Firstname cannot be blank",
  [`${GRAPHQL_ERROR}: lastname is required`]: "Lastname cannot be blank",
};

export const getRejectionText = (message: string): string => REFUSALS[message] ?? "Something went wrong";
