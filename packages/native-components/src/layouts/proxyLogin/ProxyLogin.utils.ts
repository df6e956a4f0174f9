import { skipToken, useQuery } from "@apollo/client/react";
import { graphql, type ResultOf } from "../../graphql";
import { type ScreenProps, validateRecordId } from "../../routes";

export const STEPS = { pickUser: "PICK_USER", sendCode: "SEND_CODE", verifyCode: "VERIFY_CODE" } as const;

const userQuery = graphql(`
  query ProxyLogin_user($input: UserInput!) {
    user(input: $input) { id firstname lastname photo }
  }
`);

export type Member = NonNullable<ResultOf<typeof userQuery>["user"]>;

/**
 * Loads the member whose id is in the route parameters. `userId` is undefined if the parameter isn't a
 * valid id.
 */
export const useSelectedMember = ({ params }: ScreenProps<"ProxyLogin">["route"]) => {
  const userId = validateRecordId(params?.userId);
  const { data } = useQuery(
    userQuery,
    userId === undefined ? skipToken : { variables: { input: { id: userId } } },
  );
  // Apollo keeps the last data of a skipped query.
  return { member: userId === undefined ? undefined : data?.user, userId };
};
