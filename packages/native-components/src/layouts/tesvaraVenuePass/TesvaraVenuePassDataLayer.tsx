import { useIsOpen } from "@quorvale/hooks";
import { useState } from "react";
import { tellNotCharged } from "../../components/paymentMethodSubmit";
import { useStayWhilePaying } from "../../context/paymentMethodSelection";
import { isRefused, useSendMutation } from "../../graphql";
import { useAuthorizedUserId, useMemberQuery } from "../../hooks/member";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import { useOnePress } from "../../hooks/useOnePress";
import type { ScreenProps } from "../../routes";
import { analytics } from "../../utilities/analytics";
import { generateCheckAuthentication, goBack, goForward } from "../../utilities/navigation";
import { generateBuyPlan } from "../../utilities/plans";
import { TesvaraVenuePass } from "./TesvaraVenuePass";
import { cancelMutation, subscribeMutation, userQuery } from "./TesvaraVenuePass.operations";
import { CANCEL_FAILURE, getErrorText } from "./TesvaraVenuePass.utils";

const EVENT = { plan: "venue", screen: "TesvaraVenuePass" };

export const TesvaraVenuePassDataLayer = ({ navigation, route }: ScreenProps<"TesvaraVenuePass">) => {
  const authorizedUserId = useAuthorizedUserId();
  const [errorText, setErrorText] = useState<string | null>(null);
  const [isCancelModalOpen, cancelModal] = useIsOpen(false);
  const [isSuccessModalOpen, successModal] = useIsOpen(false);
  useStayWhilePaying();
  const { data, loading, refetch } = useMemberQuery(userQuery, { fetchPolicy: "cache-first" });
  const { answer: user, ...state } = useLastAnswer(data?.user, { loading });
  const [subscribe] = useSendMutation(subscribeMutation);
  const [cancelSubscription] = useSendMutation(cancelMutation);

  /** The member may have got the pass elsewhere since the screen opened. */
  const findHasPass = async () => {
    const { data: latest, error } = await refetch();
    return { error, hasPass: latest?.user?.subscription?.hasVenueAccess ?? false };
  };
  const confirmOffer = async () => {
    const { error, hasPass } = await findHasPass();
    if (error) tellNotCharged(error);
    return !error && !hasPass;
  };
  const buyPlan = generateBuyPlan({
    findHasPlan: async () => {
      const { error, hasPass } = await findHasPass();
      return !error && hasPass;
    },
    subscribe,
  });
  const onSuccess = () => {
    void analytics.track("subscribe", EVENT);
    successModal.setOpen();
  };
  const [onCancel, isCancelling] = useOnePress(async () => {
    cancelModal.setClosed();
    const { error } = await cancelSubscription({ input: { cancelImmediately: false } });
    if (!error) {
      void analytics.track("cancel_subscription", EVENT);
      return;
    }
    // Where only the answer was lost, the pass may be cancelled all the same.
    const latest = isRefused(error) ? undefined : await refetch();
    const isCancelled = !latest?.error && latest?.data?.user?.subscription?.cancelsAtPeriodEnd;
    if (!isCancelled) setErrorText(CANCEL_FAILURE);
  });
  const onCloseError = () => {
    setErrorText(null);
    goBack({ backupRouteName: "Settings", navigation });
  };

  return (
    <TesvaraVenuePass
      {...state}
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
      signIn={
        authorizedUserId === null
          ? generateCheckAuthentication({ authorizedUserId, callback: () => {}, navigation, route })
          : undefined
      }
      submitPayment={() => buyPlan({ plan: "VIRTUAL_PLUS_VENUE" })}
      subscription={user?.subscription}
      validationCallback={confirmOffer}
    />
  );
};
