import { useApolloClient } from "@apollo/client/react";
import { haptics } from "@quorvale/device";
import { getOutcome } from "../../../graphql/useSendMutation";
import { useAuthorizedUserId } from "../../../hooks/member";
import { useLoginGate } from "../../../hooks/useLoginGate";
import { useOptimisticValue } from "../../../hooks/useOptimisticValue";
import type { FeedEntry } from "../FeedItem.fragments";
import { highFiveMutation, removeHighFiveMutation } from "../FeedItem.operations";
import { ActionBar, type ActionBarLook } from "./ActionBar";
import { getHighFives } from "./ActionBar.utils";

type ActionBarDataLayerProps = ActionBarLook & Pick<FeedEntry, "highFives">;

export const ActionBarDataLayer = ({ highFives, id, ...look }: ActionBarDataLayerProps) => {
  const authorizedUserId = useAuthorizedUserId();
  const client = useApolloClient();
  const requireLogin = useLoginGate();
  const { isGiven, othersCount } = getHighFives(highFives, authorizedUserId);
  const [hasHighFived = false, setHasHighFived] = useOptimisticValue({
    key: `FeedItem:${id}.hasHighFived`,
    value: isGiven,
    send: async (shouldGive) =>
      getOutcome(
        await client.mutate({
          mutation: shouldGive ? highFiveMutation : removeHighFiveMutation,
          variables: { input: { feedItemId: id } },
        }),
      ),
  });
  const toggle = () => {
    setHasHighFived(!hasHighFived);
    if (!hasHighFived) haptics.impactLight();
  };
  return (
    <ActionBar
      {...look}
      id={id}
      hasHighFived={hasHighFived ?? false}
      highFiveCount={othersCount + Number(hasHighFived)}
      onPressHighFive={() => requireLogin(toggle)}
    />
  );
};
