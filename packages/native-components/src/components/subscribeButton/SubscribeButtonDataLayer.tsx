/*
 * Connects the subscribe button to the server. The instructor's product and the member's
 * subscriptions are loaded separately, then matched by product, and the match decides the label
 * and what a press does. An active or trial subscription leads to the confirmation, and anything
 * else to the purchase screen. A confirmed change runs in `useSubscriptionChange`, which shares
 * its state with the button and the dialog.
 */
import { skipToken, useQuery } from "@apollo/client/react";
import { useNavigation, useRoute } from "@react-navigation/native";
import { View } from "react-native";
import { useSendMutation } from "../../graphql";
import { useAuthorizedUserId, useMemberQuery } from "../../hooks/member";
import { useAccessFlags } from "../../hooks/useAccessFlags";
import { useLoginGate } from "../../hooks/useLoginGate";
import { analytics } from "../../utilities/analytics";
import { generateGoToRoute } from "../../utilities/navigation";
import { ContainedButton } from "../containedButton";
import { SubscriptionConfirm, useSubscriptionChange } from "../subscriptionConfirm";
import { SubscribeButton, type SubscribeButtonBaseProps } from "./SubscribeButton";
import { cancelMutation, instructorQuery, renewMutation, userQuery } from "./SubscribeButton.operations";
import { getIsSubscribed, getUserSubscriptionToInstructor } from "./SubscribeButton.utils";

type SubscribeButtonProps = SubscribeButtonBaseProps & {
  /**
   * Without an id, the instructor query is skipped, so there is no product and the button stays
   * hidden.
   */
  instructorId?: number | null;
  /** Whether the instructor sells a subscription. If so, the button's space is reserved while it loads. */
  isExpected?: boolean;
};

/**
 * The keys are the kinds of change that `useSubscriptionChange` reports, and the values are the
 * names of the analytics events.
 */
const EVENTS = { cancel: "cancel_subscription", renew: "renew_subscription" } as const;

export const SubscribeButtonDataLayer = ({
  instructorId,
  isExpected = false,
  ...baseProps
}: SubscribeButtonProps) => {
  const authorizedUserId = useAuthorizedUserId();
  const navigation = useNavigation();
  const requireLogin = useLoginGate();
  const route = useRoute();
  const { accessFlags, isLoading: areFlagsLoading } = useAccessFlags();
  const { data, loading } = useQuery(
    instructorQuery,
    instructorId == null ? skipToken : { variables: { input: { id: instructorId } } },
  );
  const { data: userData, loading: isUserLoading, refetch } = useMemberQuery(userQuery);
  const [cancel, isCancelling] = useSendMutation(cancelMutation);
  const [renew, isRenewing] = useSendMutation(renewMutation);
  const instructor = data?.instructor;
  // The first product is the one on offer. The match below, the price and the label all depend on
  // it.
  const instructorProduct = instructor?.instructorProducts?.[0];
  const subscription = getUserSubscriptionToInstructor({
    instructorProduct,
    instructorSubscriptions: userData?.user?.instructorSubscriptions,
  });
  // The hook picks `cancel` or `renew` by the subscription's `cancelsAtPeriodEnd`. It needs
  // `refetch` to check on the member's latest data whether the change was applied.
  const subscriptionChange = useSubscriptionChange({
    cancel,
    // Runs only if the change ended without an error, so failed attempts aren't tracked.
    onChanged: (kind) => analytics.track(EVENTS[kind], { plan: "instructor", screen: route.name }),
    refetch,
    renew,
    subscription,
  });

  const hasAccess = accessFlags.includes("INSTRUCTOR_SUBSCRIPTIONS");
  // Data that is already there counts as loaded. Without the `!data` checks, a refetch would swap
  // a visible button for the empty space.
  const isLoading = (loading && !data) || (isUserLoading && !userData);
  // Until the flags are known, the space is reserved in case the member has access. Once they show
  // no access, it is given up without waiting for the queries.
  if (isExpected && (areFlagsLoading || (hasAccess && isLoading))) {
    return <View style={{ height: ContainedButton.HEIGHT }} />;
  }
  // Hides the button until the member's subscriptions are loaded. Otherwise it could offer a subscription
  // that the member already has.
  const isUserKnown = authorizedUserId == null || userData?.user;
  if (!hasAccess || !instructorProduct || !isUserKnown) return null;
  // Also used for a subscription that ended or couldn't be charged: "past_due" doesn't count as
  // subscribed, so the member can buy again.
  const openSubscribeScreen = generateGoToRoute({
    navigation,
    params: { fromRouteName: route.name, id: instructorId },
    routeName: "SubscribeToInstructor",
  });
  return (
    <>
      <SubscribeButton
        {...baseProps}
        instructorProduct={instructorProduct}
        isCancelling={isCancelling}
        isDisabled={subscriptionChange.isChanging}
        isRenewing={isRenewing}
        onPress={() =>
          requireLogin(getIsSubscribed(subscription) ? subscriptionChange.openConfirm : openSubscribeScreen)
        }
        subscription={subscription}
      />
      <SubscriptionConfirm
        {...subscriptionChange.confirmProps}
        name={instructor?.user?.firstname?.trim() || "Instructor"}
      />
    </>
  );
};
