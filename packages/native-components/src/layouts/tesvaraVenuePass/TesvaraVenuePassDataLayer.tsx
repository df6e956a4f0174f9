import { alert } from "@quorvale/device";
import { useIsOpen } from "@quorvale/hooks";
import { useState } from "react";
import { tellNotCharged, useLostPayment } from "../../components/paymentMethodSubmit";
import { useStayWhilePaying } from "../../context/paymentMethodSelection";
import { AnswerLost, useSendMutation } from "../../graphql";
import { useAuthorizedUserId, useMemberQuery } from "../../hooks/member";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import { useLoginGate } from "../../hooks/useLoginGate";
import { useLostCancellation } from "../../hooks/useLostCancellation";
import { useOnePress } from "../../hooks/useOnePress";
import type { ScreenProps } from "../../routes";
import { analytics } from "../../utilities/analytics";
import { tellFailure } from "../../utilities/failures";
import { sendAndCheck } from "../../utilities/lostAnswers";
import { goBack, goForward } from "../../utilities/navigation";
import { getIsCancelled, getPurchaseOutcome, getRunningPlan } from "../../utilities/plans";
import { TesvaraVenuePass } from "./TesvaraVenuePass";
import { cancelMutation, type Member, subscribeMutation, userQuery } from "./TesvaraVenuePass.operations";
import { CANCEL_FAILURE, getBillingText, getErrorText, getObstacle } from "./TesvaraVenuePass.utils";

const EVENT = { plan: "venue", screen: "TesvaraVenuePass" };

const getHasPass = (member: Member) => getRunningPlan(member)?.hasVenueAccess ?? false;

export const TesvaraVenuePassDataLayer = ({ navigation }: ScreenProps<"TesvaraVenuePass">) => {
  const authorizedUserId = useAuthorizedUserId();
  const passGate = useLoginGate();
  const [errorText, setErrorText] = useState<string | null>(null);
  const [isCancelModalOpen, cancelModal] = useIsOpen(false);
  const [isSuccessModalOpen, successModal] = useIsOpen(false);
  useStayWhilePaying();
  const { client, data, loading, refetch } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  const { answer: user, ...state } = useLastAnswer(data?.user, { loading });
  const [subscribe] = useSendMutation(subscribeMutation);
  const [cancelSubscription] = useSendMutation(cancelMutation);
  const lostCancellation = useLostCancellation();
  const lostPayment = useLostPayment("Plan");

  /** Asks once more before a card is touched: the member may have got a plan elsewhere since the screen opened. */
  const confirmOffer = async () => {
    const { data: latest, error } = await refetch();
    const member = latest?.user;
    if (error || !member) {
      await tellNotCharged(error, lostPayment);
      return false;
    }
    // The page shows it by now.
    if (getHasPass(member)) return false;
    const obstacle = getObstacle(member, user);
    if (obstacle) alert(obstacle);
    return !obstacle;
  };
  const submitPayment = () =>
    lostPayment.send({}, () =>
      sendAndCheck({
        getIsDone: getHasPass,
        refetch,
        send: async () =>
          getPurchaseOutcome(await subscribe({ input: { plan: "VIRTUAL_PLUS_VENUE" } }), getRunningPlan),
      }),
    );
  const onSuccess = () => {
    void analytics.track("subscribe", EVENT);
    // A venue's page below tells how many visits are left.
    void client.refetchQueries({ include: ["VenueProfile_Gym"] });
    successModal.setOpen();
  };
  const [onCancel, isCancelling] = useOnePress(async () => {
    cancelModal.setClosed();
    const { error } = await lostCancellation.send(user?.subscription, () =>
      sendAndCheck({
        getIsDone: getIsCancelled,
        refetch,
        send: () => cancelSubscription({ input: { cancelImmediately: false } }),
      }),
    );
    if (!error) void analytics.track("cancel_subscription", EVENT);
    else if (navigation.isFocused() && !(error instanceof AnswerLost)) setErrorText(CANCEL_FAILURE);
    // Whoever has left meanwhile would take it as done, and go on paying.
    else tellFailure(error, "Oh no!", CANCEL_FAILURE);
  });
  const onCloseError = () => {
    setErrorText(null);
    goBack({ backupRouteName: "Settings", navigation });
  };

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
      onError={(failure) => setErrorText(getErrorText(failure))}
      onPressOK={() => {
        successModal.setClosed();
        goForward({ navigation, routeName: "Explore" });
      }}
      onSuccess={onSuccess}
      openCancel={cancelModal.setOpen}
      signIn={authorizedUserId === null ? () => passGate(() => {}) : undefined}
      submitPayment={submitPayment}
      subscription={getRunningPlan(user)}
      validationCallback={confirmOffer}
    />
  );
};
