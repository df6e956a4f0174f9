/*
 * Connects the plan page to the member's data and runs the purchase. A press passes the login gate
 * and then `pay`, inside which the offer is fetched again, an existing plan is cancelled and the
 * new one is bought, in this order. After a declined card, the payment sheet can open and submit
 * the purchase itself. Both paths use the same `verifyOffer` and `purchase`, so their checks and
 * error messages agree. After a success, the member confirms a dialog and is taken to Explore.
 */
import { alert } from "@quorvale/device";
import { useIsOpen } from "@quorvale/hooks";
import { useState } from "react";
import { useUnconfirmedPayment } from "../../components/paymentMethodSubmit";
import { PaymentSheet } from "../../components/paymentSheet";
import {
  usePaymentMethodSelection,
  usePreventLeavingWhilePaying,
} from "../../context/paymentMethodSelection";
import { useSendMutation } from "../../graphql";
import { useAuthorizedUserId, useMemberQuery } from "../../hooks/member";
import { useAccessFlags } from "../../hooks/useAccessFlags";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { useLoginGate } from "../../hooks/useLoginGate";
import { useRetainedData } from "../../hooks/useRetainedData";
import { useUnconfirmedCancellation } from "../../hooks/useUnconfirmedCancellation";
import type { ScreenProps } from "../../routes";
import { generateGoToRoute, resetTo } from "../../utilities/navigation";
import { getActivePlan, getCurrentPlanName, verifyPurchase } from "../../utilities/plans";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { Subscription } from "./Subscription";
import { cancelMutation, type Member, subscribeMutation, userQuery } from "./Subscription.operations";
import {
  createPurchaseInputs,
  generateHandlePurchaseError,
  generatePurchase,
  generateVerifyOffer,
  parsePlanName,
  wouldEndCurrentPlan,
} from "./Subscription.utils";
import { useReferral } from "./useReferral";

type SubscriptionDataLayerProps = ScreenProps<"Subscription"> & { loadUser?: () => Promise<void> };

export const SubscriptionDataLayer = ({ loadUser, navigation, route }: SubscriptionDataLayerProps) => {
  // `||` replaces an empty name, too. The name from the route goes to the offer check unchanged,
  // while `shownPlan` is displayed and sent. A link to "PRO" therefore shows the virtual plan, but
  // the check stops the purchase, so the member doesn't buy a plan that the link didn't name.
  const planName = route.params?.planName || "VIRTUAL";
  const shownPlan = parsePlanName(planName);
  const isGuest = useAuthorizedUserId() === null;
  const requireLogin = useLoginGate();
  const { refetchAccessFlags } = useAccessFlags();
  const [isSheetOpen, sheet] = useIsOpen(false);
  const { isPaying, pay } = usePaymentMethodSelection();
  usePreventLeavingWhilePaying();
  // Can take the member from the cache without a request, so the page may be out of date. This is
  // why `verifyOffer` refetches before a purchase.
  const { client, data, loading, refetch } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  const currentPlan = getActivePlan(data?.user);
  const doesEndCurrentPlan = wouldEndCurrentPlan(currentPlan, shownPlan);
  // Retains the old plan while the member changes plans. They briefly have no plan then.
  const { retained: retainedPlan } = useRetainedData(currentPlan, { loading });
  const { clearInstructor, findInstructorId, instructor } = useReferral({
    navigation,
    urlSlug: route.params?.urlSlug,
  });
  const [cancelSubscription] = useSendMutation(cancelMutation);
  const [subscribe, isSubscribing] = useSendMutation(subscribeMutation);
  const unconfirmedCancellation = useUnconfirmedCancellation();
  const unconfirmedPayment = useUnconfirmedPayment("Plan");
  // Offers no trial while the member is loading, because they may have used it already.
  const isTrialOffered = data?.user ? !data.user.hasTrialedPreviously : isGuest;

  // The purchase button is disabled while `loadUser` runs. A second purchase would keep this screen from
  // closing.
  const [returnToExplore, isLeaving] = useExclusiveAction(async () => {
    sheet.setClosed();
    await loadUser?.();
    // Doesn't navigate if the member has already left this screen.
    if (navigation.isFocused()) resetTo({ navigation, routeName: "Explore" });
  });
  // Covers the payment and also the time after the success dialog, while the screen is about to
  // close.
  const isPurchasing = isPaying || isLeaving;
  const isBought = getCurrentPlanName(currentPlan) === shownPlan;
  // Whether the page says that the current plan will end. This text stays the same during the purchase,
  // although the member's plan changes.
  const [isPlanEndShown, setIsPlanEndShown] = useState(doesEndCurrentPlan);
  // Setting state during rendering makes React render again right away, so the condition has to
  // become false afterwards. It does, because both values are equal then. `isBought` keeps the
  // text in place after the purchase, when the member's plan is already the new one.
  if (!isPurchasing && !isBought && isPlanEndShown !== doesEndCurrentPlan)
    setIsPlanEndShown(doesEndCurrentPlan);

  // Captures what this render shows, so the refetched offer is compared with what the member has
  // seen. If they got another plan in the meantime and the page hasn't said that it will end, the
  // purchase stops with that message.
  const verifyOffer = generateVerifyOffer({
    fetchOffer: async () => {
      // Neither request needs the other, so they run at the same time. An error in either one
      // blocks the purchase, and the member's error is the one shown if both fail.
      const [member, flags] = await Promise.all([refetch(), refetchAccessFlags()]);
      return { accessFlags: flags.accessFlags, error: member.error ?? flags.error, user: member.data?.user };
    },
    isPlanEndShown,
    isTrialOffered,
    unconfirmedPayment,
    planName,
  });
  // Runs after the cancellation if there was one. The payment sheet calls it with false, which
  // leaves the sentence about the ended plan out of error messages.
  const purchase = async (isPlanChange: boolean) => {
    // Has to be known before the request is built. If it is undefined, `createPurchaseInputs`
    // leaves the field out.
    const instructorId = await findInstructorId();
    const send = () =>
      sendAndVerify({
        // Lets a purchase whose response was lost still count as a success if the refetched member
        // has the shown plan, so that they aren't asked to buy it again.
        isApplied: (member: Member) => getCurrentPlanName(getActivePlan(member)) === shownPlan,
        refetch,
        send: async () =>
          verifyPurchase(
            await subscribe({ input: createPurchaseInputs({ instructorId, planName: shownPlan }) }),
            getActivePlan,
          ),
      });
    // Without a card, nothing can be charged, so the request isn't recorded as an unconfirmed payment. The
    // server rejects it, and the payment sheet opens.
    const hasCard = isPlanChange || isSheetOpen || data?.user?.hasBillingAccount !== false;
    // While the member isn't loaded, `hasBillingAccount` is undefined, which counts as having a
    // card. A lost response is then reported as a possible charge and not as a normal error.
    const outcome = await (hasCard ? unconfirmedPayment.send({}, send) : send());
    if (outcome.error) {
      generateHandlePurchaseError({ hasCard, isPlanChange, isSheetOpen, openSheet: sheet.setOpen })(
        outcome.error,
      );
    } else {
      // Refetches the venue page, which may be open below this screen. Its number of remaining visits depends
      // on the plan.
      void client.refetchQueries({ include: ["VenueProfile_Gym"] });
      // Can't be dismissed in another way, because its button is what calls `returnToExplore`.
      alert(
        "Success!",
        "Your subscription was created successfully!",
        [{ text: "Okay", onPress: () => void returnToExplore() }],
        { cancelable: false },
      );
    }
    return outcome;
  };
  // Hands the check, the cancellation and the purchase to `pay` as one function. "Try Again" calls
  // it from the start, so the offer is verified anew.
  const pressPurchase = (): Promise<void> =>
    pay(
      generatePurchase({
        // Goes through `unconfirmedCancellation`, because the next attempt asks its `findOutcome`
        // before it cancels or buys anything. If the answer is "UNKNOWN", that attempt ends there.
        cancelSubscription: (plan) =>
          unconfirmedCancellation.send(plan, () =>
            sendAndVerify({
              // Having no active plan proves the cancellation, even if this request was rejected
              // because an earlier one had already worked.
              isApplied: (member: Member) => !getActivePlan(member),
              refetch,
              // Keeps what the page says: the current plan ends right away.
              send: () => cancelSubscription({ input: { cancelImmediately: true } }),
            }),
          ),
        verifyOffer,
        findUnconfirmedCancellation: unconfirmedCancellation.findOutcome,
        purchase,
        tryAgain: () => void pressPurchase(),
      }),
    );

  return (
    <>
      <Subscription
        clearInstructor={clearInstructor}
        instructor={instructor}
        isPaidUser={retainedPlan !== undefined}
        doesEndCurrentPlan={isPlanEndShown}
        isPurchasing={isPurchasing}
        isTrialOffered={isTrialOffered}
        onPressPurchase={() => requireLogin(() => void pressPurchase())}
        pickInstructor={generateGoToRoute({
          navigation,
          params: { planName },
          route,
          routeName: "SubscriptionInstructor",
        })}
        planName={shownPlan}
      />
      <PaymentSheet
        buttonText="Done"
        isDefaultCardCharged
        isOpen={isSheetOpen}
        isSending={isSubscribing}
        onClose={sheet.setClosed}
        submitPayment={() => purchase(false)}
        title="Payment Method"
        validationCallback={async () => (await verifyOffer()) !== null}
      />
    </>
  );
};
