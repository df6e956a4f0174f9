import { alert } from "@quorvale/device";
import { useIsOpen } from "@quorvale/hooks";
import { useState } from "react";
import { useLostPayment } from "../../components/paymentMethodSubmit";
import { PaymentSheet } from "../../components/paymentSheet";
import { usePaymentMethodSelection, useStayWhilePaying } from "../../context/paymentMethodSelection";
import { useSendMutation } from "../../graphql";
import { useAuthorizedUserId, useMemberQuery } from "../../hooks/member";
import { useAccessFlags } from "../../hooks/useAccessFlags";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import { useLoginGate } from "../../hooks/useLoginGate";
import { useLostCancellation } from "../../hooks/useLostCancellation";
import { useOnePress } from "../../hooks/useOnePress";
import type { ScreenProps } from "../../routes";
import { sendAndCheck } from "../../utilities/lostAnswers";
import { generateGoToRoute, generateReset } from "../../utilities/navigation";
import { getCurrentPlanName, getPurchaseOutcome, getRunningPlan } from "../../utilities/plans";
import { Subscription } from "./Subscription";
import { cancelMutation, type Member, subscribeMutation, userQuery } from "./Subscription.operations";
import {
  createPurchaseInputs,
  generateConfirmOffer,
  generateHandlePurchaseError,
  generatePurchase,
  getIsPlanEnded,
  getShownPlan,
} from "./Subscription.utils";
import { useReferral } from "./useReferral";

type SubscriptionDataLayerProps = ScreenProps<"Subscription"> & { loadUser?: () => Promise<void> };

export const SubscriptionDataLayer = ({ loadUser, navigation, route }: SubscriptionDataLayerProps) => {
  const planName = route.params?.planName || "VIRTUAL";
  const shownPlan = getShownPlan(planName);
  const isGuest = useAuthorizedUserId() === null;
  const passGate = useLoginGate();
  const { refetchAccessFlags } = useAccessFlags();
  const [isSheetOpen, sheet] = useIsOpen(false);
  const { isPaying, pay } = usePaymentMethodSelection();
  useStayWhilePaying();
  const { client, data, loading, refetch } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  const currentPlan = getRunningPlan(data?.user);
  const isPlanEnded = getIsPlanEnded(currentPlan, shownPlan);
  // While a plan is changed, there is none for a moment.
  const { answer: lastPlan } = useLastAnswer(currentPlan, { loading });
  const { clearInstructor, findInstructorId, instructor } = useReferral({
    navigation,
    urlSlug: route.params?.urlSlug,
  });
  const [cancelSubscription] = useSendMutation(cancelMutation);
  const [subscribe, isSubscribing] = useSendMutation(subscribeMutation);
  const lostCancellation = useLostCancellation();
  const lostPayment = useLostPayment("Plan");
  // Not to a member who is still loading: the trial may be over.
  const isTrialOffered = data?.user ? !data.user.hasTrialedPreviously : isGuest;

  // On a slow line this takes a while. A press on the plan's button meanwhile would keep the screen open.
  const [handleOkay, isLeaving] = useOnePress(async () => {
    sheet.setClosed();
    await loadUser?.();
    // Whoever has left meanwhile stays where they are.
    if (navigation.isFocused()) generateReset({ navigation, routeName: "Explore" })();
  });
  const isPurchasing = isPaying || isLeaving;
  const isBought = getCurrentPlanName(currentPlan) === shownPlan;
  // While a plan is changed there is none for a moment, and then the new one: the line stays as it was at the press.
  const [isEndTold, setIsEndTold] = useState(isPlanEnded);
  if (!isPurchasing && !isBought && isEndTold !== isPlanEnded) setIsEndTold(isPlanEnded);

  const confirmOffer = generateConfirmOffer({
    findOffer: async () => {
      const [member, flags] = await Promise.all([refetch(), refetchAccessFlags()]);
      return { accessFlags: flags.accessFlags, error: member.error ?? flags.error, user: member.data?.user };
    },
    isEndTold,
    isTrialOffered,
    lostPayment,
    planName,
  });
  const purchase = async (isChange: boolean) => {
    const instructorId = await findInstructorId();
    const send = () =>
      sendAndCheck({
        getIsDone: (member: Member) => getCurrentPlanName(getRunningPlan(member)) === shownPlan,
        refetch,
        send: async () =>
          getPurchaseOutcome(
            await subscribe({ input: createPurchaseInputs({ instructorId, planName: shownPlan }) }),
            getRunningPlan,
          ),
      });
    // Whoever hasn't given a card yet is refused, which opens the sheet. A lost answer is then no lost payment.
    const hasCard = isChange || isSheetOpen || data?.user?.hasBillingAccount !== false;
    const outcome = await (hasCard ? lostPayment.send({}, send) : send());
    if (outcome.error) {
      generateHandlePurchaseError({ hasCard, isChange, isSheetOpen, openSheet: sheet.setOpen })(
        outcome.error,
      );
    } else {
      // A venue's page below tells how many visits are left.
      void client.refetchQueries({ include: ["VenueProfile_Gym"] });
      alert(
        "Success!",
        "Your subscription was created successfully!",
        [{ text: "Okay", onPress: () => void handleOkay() }],
        { cancelable: false },
      );
    }
    return outcome;
  };
  const pressPurchase = (): Promise<void> =>
    pay(
      generatePurchase({
        cancelSubscription: (plan) =>
          lostCancellation.send(plan, () =>
            sendAndCheck({
              getIsDone: (member: Member) => !getRunningPlan(member),
              refetch,
              send: () => cancelSubscription({ input: { cancelImmediately: true } }),
            }),
          ),
        confirmOffer,
        findLostCancellation: lostCancellation.findOutcome,
        purchase,
        tryAgain: () => void pressPurchase(),
      }),
    );

  return (
    <>
      <Subscription
        clearInstructor={clearInstructor}
        instructor={instructor}
        isPaidUser={lastPlan !== undefined}
        isPlanEnded={isEndTold}
        isPurchasing={isPurchasing}
        isTrialOffered={isTrialOffered}
        onPressPurchase={() => passGate(() => void pressPurchase())}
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
        validationCallback={async () => (await confirmOffer()) !== null}
      />
    </>
  );
};
