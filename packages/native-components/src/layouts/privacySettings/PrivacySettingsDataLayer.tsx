import { alert } from "@quorvale/device";
import { useDispatch } from "react-redux";
import { graphql, type ResultOf, useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useOptimisticValue } from "../../hooks/useOptimisticValue";
import { reduxStore } from "../../reduxStore";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { PrivacySettings } from "./PrivacySettings";

export const userQuery = graphql(`
  query PrivacySettings_userQuery($input: UserInput!) {
    user(input: $input) { id isPrivate }
  }
`);

const markAccountAsPrivateMutation = graphql(`
  mutation PrivacySettings_markAccountAsPrivate {
    markAccountAsPrivate { id isPrivate }
  }
`);

const markAccountAsPublicMutation = graphql(`
  mutation PrivacySettings_markAccountAsPublic {
    markAccountAsPublic { id isPrivate }
  }
`);

type Member = NonNullable<ResultOf<typeof userQuery>["user"]>;

/**
 * Returns whether the account is private. Accounts are public by default, and `isPrivate` is null until the
 * user changes it.
 */
const isAccountPrivate = ({ isPrivate }: Member): boolean => isPrivate ?? false;

const { markUserPrivate, markUserPublic } = reduxStore.user.actions;

export const PrivacySettingsDataLayer = () => {
  const dispatch = useDispatch();
  const { data, refetch } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  const [markPrivate] = useSendMutation(markAccountAsPrivateMutation);
  const [markPublic] = useSendMutation(markAccountAsPublicMutation);
  // The tick shows the server's value instead of the pending one. Otherwise, users could believe too early that
  // their account is private.
  const [, setIsPrivate] = useOptimisticValue<boolean>({
    key: "User.isPrivate",
    send: async (shouldBePrivate) => {
      const outcome = await sendAndVerify({
        isApplied: (member: Member) => isAccountPrivate(member) === shouldBePrivate,
        refetch,
        send: () => (shouldBePrivate ? markPrivate : markPublic)({}),
      });
      if (!outcome.error) dispatch(shouldBePrivate ? markUserPrivate() : markUserPublic());
      return outcome;
    },
    // Also shows the alert after the user has left the screen. They could otherwise think that their account
    // is private now.
    onSettled: (_, error) => error && alert("Something went wrong", "Please try again."),
  });
  return <PrivacySettings isPrivate={data?.user && isAccountPrivate(data.user)} onChange={setIsPrivate} />;
};
