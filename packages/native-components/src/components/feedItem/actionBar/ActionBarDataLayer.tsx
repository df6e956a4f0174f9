/*
 * Connects the bar to the server and to the signed-in member. The list of high fives is split into
 * the member's own and those of others. The member's own goes through `useOptimisticValue`, and
 * the bar's count is put together again from both parts. A press passes the login gate first and
 * then flips the value, which `send` turns into one of two mutations.
 */
import { useApolloClient } from "@apollo/client/react";
import { haptics } from "@quorvale/device";
import { getMutationOutcome } from "../../../graphql/useSendMutation";
import { useAuthorizedUserId } from "../../../hooks/member";
import { useLoginGate } from "../../../hooks/useLoginGate";
import { useOptimisticValue } from "../../../hooks/useOptimisticValue";
import type { FeedEntry } from "../FeedItem.fragments";
import { highFiveMutation, removeHighFiveMutation } from "../FeedItem.operations";
import { ActionBar, type ActionBarBaseProps } from "./ActionBar";
import { getHighFiveSummary } from "./ActionBar.utils";

type ActionBarDataLayerProps = ActionBarBaseProps & Pick<FeedEntry, "highFives">;

export const ActionBarDataLayer = ({ highFives, id, ...baseProps }: ActionBarDataLayerProps) => {
  const authorizedUserId = useAuthorizedUserId();
  const client = useApolloClient();
  const requireLogin = useLoginGate();
  // The member's own high five is kept out of `othersCount`, so it isn't counted twice when it is
  // added below. With 3 high fives including one's own, `othersCount` is 2, and the bar shows 3,
  // or 2 once the member takes it back.
  const { isGiven, othersCount } = getHighFiveSummary(highFives, authorizedUserId);
  const [hasHighFived = false, setHasHighFived] = useOptimisticValue({
    key: `FeedItem:${id}.hasHighFived`,
    value: isGiven,
    // Receives the wanted state, not the current one: true gives a high five, and false removes
    // it.
    send: async (shouldGive) =>
      getMutationOutcome(
        await client.mutate({
          mutation: shouldGive ? highFiveMutation : removeHighFiveMutation,
          variables: { input: { feedItemId: id } },
        }),
      ),
  });
  // `hasHighFived` keeps the value of this render even after the setter is called, so both lines
  // see the state before the press. The phone therefore vibrates when a high five is given, but
  // not when it is removed.
  const toggleHighFive = () => {
    setHasHighFived(!hasHighFived);
    if (!hasHighFived) haptics.impactLight();
  };
  return (
    <ActionBar
      {...baseProps}
      id={id}
      hasHighFived={hasHighFived ?? false}
      highFiveCount={othersCount + Number(hasHighFived)}
      onPressHighFive={() => requireLogin(toggleHighFive)}
    />
  );
};
