import { GRAPHQL_ERROR_PREFIX } from "../../graphql";

/** The texts that users read when the server rejects their name. The keys are the server's error messages. */
const REJECTION_TEXTS: { readonly [message: string]: string | undefined } = {
  [`${GRAPHQL_ERROR_PREFIX}: firstname and lastname cannot be longer than 30 characters`]:
    "Firstname and lastname cannot be longer than 30 characters",
  [`${GRAPHQL_ERROR_PREFIX}: firstname is required`]: "Firstname cannot be blank",
  [`${GRAPHQL_ERROR_PREFIX}: lastname is required`]: "Lastname cannot be blank",
};

export const getNameRejectionText = (message: string): string =>
  REJECTION_TEXTS[message] ?? "Something went wrong";
