import { useApolloClient } from "@apollo/client/react";
import { getFullname } from "@quorvale/core";
import { tipSound } from "@quorvale/device";
import { useRoute } from "@react-navigation/native";
import { useState } from "react";
import { useCloseUnlessPaying, usePreventLeavingWhilePaying } from "../../../context/paymentMethodSelection";
import { networkOnly, useSendMutation } from "../../../graphql";
import { useAuthorizedUserId, useMemberQuery } from "../../../hooks/member";
import { useBackHandler } from "../../../hooks/useBackHandler";
import { usePreventLeaving } from "../../../hooks/usePreventLeaving";
import { generateBack, type Navigation } from "../../../utilities/navigation";
import { isWeb } from "../../../utilities/platform";
import { emptyIfBlank } from "../../../utilities/texts";
import { confirmResend, createUnconfirmedRequestStore } from "../../../utilities/unconfirmedRequests";
import { showNotChargedAlert } from "../../paymentMethodSubmit";
import { instructorByUrlSlugQuery, type TippedInstructor } from "../InstructorTip.operations";
import { PaymentStep } from "./PaymentStep";
import { leaveTipMutation, userQuery } from "./PaymentStep.operations";
import { generateLeaveTip, getOutcomeTexts, getPaymentStepTitle, type TipOutcome } from "./PaymentStep.utils";

type PaymentStepDataLayerProps = {
  /** In dollars. */
  amount: number;
  classElapsedSeconds?: number | null;
  classId?: number | null;
  hasFailed: boolean;
  instructor?: TippedInstructor;
  /** Whether the class is still loading. Until it has loaded, `classElapsedSeconds` isn't known. */
  isClassLoading: boolean;
  message: string;
  navigation: Navigation;
  onClose?: () => void;
  onPrev: () => void;
  shouldAllowWideScreen: boolean;
  urlSlug?: string | null;
};

export const PaymentStepDataLayer = ({
  amount,
  classElapsedSeconds,
  classId,
  hasFailed,
  instructor,
  isClassLoading,
  message,
  navigation,
  onClose,
  onPrev,
  shouldAllowWideScreen,
  urlSlug,
}: PaymentStepDataLayerProps) => {
  const client = useApolloClient();
  const userId = useAuthorizedUserId();
  const [outcome, setOutcome] = useState<TipOutcome | null>(null);
  const goToAmount = useCloseUnlessPaying(onPrev);
  usePreventLeavingWhilePaying();
  useBackHandler(true, goToAmount);
  // In the review modal, `useBackHandler` has no effect on phones, so the back button would close the payment
  // and the amount at once. Return to the amount instead, but only before the payment has an outcome.
  // Afterwards, a member who saw the amount again might pay twice.
  const isInReviewModal = useRoute().name === "LeaveTip";
  usePreventLeaving(isInReviewModal && outcome === null, goToAmount);
  const { data, loading } = useMemberQuery(userQuery);
  const [leaveTip, isSending] = useSendMutation(leaveTipMutation);
  const instructorName = getFullname({ user: instructor?.user });
  const request = createUnconfirmedRequestStore<{ amount: number }>(`${userId}:Tip:${instructor?.id}`);

  /**
   * Returns whether to send the tip. Checks the connection with a query first. If this query fails, nothing
   * is sent, so the member can safely try again.
   */
  const preventDoubleTip = async () => {
    const { error } = await client.query({
      ...networkOnly,
      query: instructorByUrlSlugQuery,
      variables: { input: { urlSlug: urlSlug ?? "" } },
    });
    if (error) {
      await showNotChargedAlert(error, request);
      return false;
    }
    // Asks for confirmation if the last tip may have been sent. Its response may have been lost, for example
    // because the app was closed.
    const unconfirmedTip = await request.read();
    return (
      !unconfirmedTip ||
      confirmResend(
        "Your last tip may have been sent",
        `We’re not sure if your $${unconfirmedTip.amount.toFixed(2)} tip reached ${instructorName}. Please check your card for a recent charge before you send another one.`,
        "Send Again",
      )
    );
  };
  const onSuccess = () => {
    setOutcome("SENT");
    if (!isWeb && !shouldAllowWideScreen) tipSound.play();
  };

  const goBack = generateBack({
    backupParams: { urlSlug },
    backupRouteName: "InstructorProfile",
    navigation,
  });

  return (
    <PaymentStep
      amount={amount}
      hasFailed={hasFailed}
      instructorName={instructorName}
      isReady={instructor !== undefined && !isClassLoading}
      isSending={isSending}
      onCompletion={shouldAllowWideScreen ? () => onClose?.() : goBack}
      onPrev={goToAmount}
      onSuccess={onSuccess}
      outcomeTexts={outcome && getOutcomeTexts({ amount, instructorName, outcome })}
      shouldAllowWideScreen={shouldAllowWideScreen}
      submitPayment={
        instructor &&
        generateLeaveTip({
          leaveTip: (variables) => request.send({ amount }, () => leaveTip(variables)),
          onOutcomeUnknown: () => setOutcome("UNKNOWN"),
          tip: {
            amount,
            classElapsedSeconds,
            classId,
            comment: emptyIfBlank(message),
            instructorId: instructor.id,
          },
        })
      }
      title={getPaymentStepTitle({ isLoading: loading, paymentMethods: data?.user?.paymentMethods })}
      validationCallback={preventDoubleTip}
    />
  );
};
