/*
 * Connects the venue pass screen to the member's data, the purchase and the cancellation.
 * `verifyOffer` checks fresh data to decide whether a purchase may go ahead, and `submitPayment`
 * sends it. The purchase and the cancellation both use `sendAndVerify`, each with a test that
 * tells from the member's data whether the change took effect. The visible section follows from
 * the active plan of the retained user, so new member data is enough to switch it.
 */
import { alert } from "@quorvale/device";
import { useIsOpen } from "@quorvale/hooks";
import { useState } from "react";
import { showNotChargedAlert, useUnconfirmedPayment } from "../../components/paymentMethodSubmit";
import { usePreventLeavingWhilePaying } from "../../context/paymentMethodSelection";
import { OutcomeUnknownError, useSendMutation } from "../../graphql";
import { useAuthorizedUserId, useMemberQuery } from "../../hooks/member";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { useLoginGate } from "../../hooks/useLoginGate";
import { useRetainedData } from "../../hooks/useRetainedData";
import { useUnconfirmedCancellation } from "../../hooks/useUnconfirmedCancellation";
import type { ScreenProps } from "../../routes";
import { analytics } from "../../utilities/analytics";
import { showErrorAlert } from "../../utilities/errors";
import { goBack, goForward } from "../../utilities/navigation";
import { getActivePlan, isPlanCancelled, verifyPurchase } from "../../utilities/plans";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { TesvaraVenuePass } from "./TesvaraVenuePass";
import { cancelMutation, type Member, subscribeMutation, userQuery } from "./TesvaraVenuePass.operations";
import { CANCEL_ERROR_TEXT, getBillingText, getCannotBuyText, getErrorText } from "./TesvaraVenuePass.utils";

/**
 * Sent with both the purchase and the cancellation event, so the two can be matched by plan and
 * screen.
 */
const EVENT = { plan: "venue", screen: "TesvaraVenuePass" };

/**
 * False if there is no active plan, and also if the active plan lacks venue access. The same test
 * stops a second purchase and confirms a new one.
 */
const hasVenuePass = (member: Member) => getActivePlan(member)?.hasVenueAccess ?? false;

export const TesvaraVenuePassDataLayer = ({ navigation }: ScreenProps<"TesvaraVenuePass">) => {
  // Only null counts as a guest further down. Undefined doesn't, so it leaves the pay button in
  // place.
  const authorizedUserId = useAuthorizedUserId();
  const requireLogin = useLoginGate();
  const [errorText, setErrorText] = useState<string | null>(null);
  const [isCancelModalOpen, cancelModal] = useIsOpen(false);
  const [isSuccessModalOpen, successModal] = useIsOpen(false);
  usePreventLeavingWhilePaying();
  // The page can show cached data, which may be out of date. That is enough for display, but not
  // for charging a card, so `verifyOffer` refetches.
  const { client, data, loading, refetch } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  // `state` passes the loading and failure flags on to the screen.
  const { retained: user, ...state } = useRetainedData(data?.user, { loading });
  const [subscribe] = useSendMutation(subscribeMutation);
  const [cancelSubscription] = useSendMutation(cancelMutation);
  const unconfirmedCancellation = useUnconfirmedCancellation();
  const unconfirmedPayment = useUnconfirmedPayment("Plan");

  /**
   * Returns whether the member may still buy the pass. Refetches their data first, because they may have
   * bought a plan elsewhere.
   */
  const verifyOffer = async () => {
    // A missing user is treated like an error, because without current data there is no way to
    // tell whether the member already has a plan.
    const { data: latest, error } = await refetch();
    const member = latest?.user;
    if (error || !member) {
      await showNotChargedAlert(error, unconfirmedPayment);
      return false;
    }
    // The member already has the pass. After the refetch, the page shows this without a message.
    if (hasVenuePass(member)) return false;
    // `user` is the value from the render that created this function, so it still holds what the
    // member was offered, even after the refetch. If the trial was unused there but is used in
    // `member`, the purchase stops instead of charging a card that was promised a free trial.
    const cannotBuyText = getCannotBuyText(member, user);
    if (cannotBuyText) alert(cannotBuyText);
    return !cannotBuyText;
  };
  const submitPayment = () =>
    unconfirmedPayment.send({}, () =>
      sendAndVerify({
        isApplied: hasVenuePass,
        refetch,
        send: async () =>
          verifyPurchase(await subscribe({ input: { plan: "VIRTUAL_PLUS_VENUE" } }), getActivePlan),
      }),
    );
  const onSuccess = () => {
    analytics.track("subscribe", EVENT);
    // Refetches the venue page, which may be open below this screen. Its number of remaining visits depends
    // on the plan.
    void client.refetchQueries({ include: ["VenueProfile_Gym"] });
    // The refetch above isn't awaited, so a slow or failing venue query doesn't hold back this
    // dialog.
    successModal.setOpen();
  };
  // The confirmation closes before the request starts, so the member sees the page with its
  // disabled plan button while the cancellation runs.
  const [onCancel, isCancelling] = useExclusiveAction(async () => {
    cancelModal.setClosed();
    const { error } = await unconfirmedCancellation.send(user?.subscription, () =>
      sendAndVerify({
        isApplied: isPlanCancelled,
        refetch,
        // The plan runs on until the end of the billing period, as the confirmation tells the
        // member.
        send: () => cancelSubscription({ input: { cancelImmediately: false } }),
      }),
    );
    // Success is only tracked. A definite failure on the focused screen opens the error dialog,
    // and closing that leaves the screen. An unknown outcome goes to the general alert even if the
    // screen is focused, because `CANCEL_ERROR_TEXT` alone would claim a failure that isn't
    // certain.
    if (!error) analytics.track("cancel_subscription", EVENT);
    else if (navigation.isFocused() && !(error instanceof OutcomeUnknownError))
      setErrorText(CANCEL_ERROR_TEXT);
    // This alert also appears after the member has left the screen. Otherwise, they could keep paying for a
    // pass that they believe is cancelled.
    else showErrorAlert(error, "Oh no!", CANCEL_ERROR_TEXT);
  });
  // Runs for failed payments as well as failed cancellations, since both use `errorText`. Either
  // way, closing the message also leaves the screen.
  const onCloseError = () => {
    setErrorText(null);
    goBack({ backupRouteName: "Settings", navigation });
  };

  // The login gate gets an empty callback, so logging in doesn't continue the purchase. The member
  // has to press the button again, now with the card selection in view.
  return (
    <TesvaraVenuePass
      {...state}
      billingText={getBillingText(user)}
      errorText={errorText}
      isCancelling={isCancelling}
      isCancelModalOpen={isCancelModalOpen}
      isSuccessModalOpen={isSuccessModalOpen}
      navigation={navigation}
      onCancel={() => void onCancel()}
      onCloseCancel={cancelModal.setClosed}
      onCloseError={onCloseError}
      onCloseSuccess={successModal.setClosed}
      onError={(errors) => setErrorText(getErrorText(errors))}
      onPressOK={() => {
        // The dialog is closed before the navigation, so it doesn't stay open over the next
        // screen.
        successModal.setClosed();
        goForward({ navigation, routeName: "Explore" });
      }}
      onSuccess={onSuccess}
      openCancel={cancelModal.setOpen}
      signIn={authorizedUserId === null ? () => requireLogin(() => {}) : undefined}
      submitPayment={submitPayment}
      subscription={getActivePlan(user)}
      validationCallback={verifyOffer}
    />
  );
};
