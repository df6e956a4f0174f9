import { skipToken, useQuery } from "@apollo/client/react";
import { alert } from "@quorvale/device";
import { useIsMounted } from "@quorvale/hooks";
import type { StackScreenProps } from "@react-navigation/stack";
import { use, useState } from "react";
import { useStore } from "react-redux";
import { AlertContext } from "../../../context/alert";
import { BookEventNoAuthContext } from "../../../context/bookEventNoAuth";
import { useSendMutation, useServerQuery } from "../../../graphql";
import { useExclusiveAction } from "../../../hooks/useExclusiveAction";
import { type RootState, signInWithResult } from "../../../reduxStore";
import { getClassBookingCode } from "../../../utilities/codes";
import { convertPhoneNumber } from "../../../utilities/phoneNumbers";
import { withTimeout } from "../../../utilities/unconfirmedRequests";
import type { GuestSteps } from "../GuestBookingModal.types";
import { BookEventConfirmation } from "./BookEventConfirmation";
import {
  classQuery,
  ownerQuery,
  registerAnonymousMutation,
  sendVerificationCodeMutation,
} from "./BookEventConfirmation.operations";

export const BookEventConfirmationDataLayer = ({
  route,
}: StackScreenProps<GuestSteps, "BookEventConfirmation">) => {
  const { isAnonymous, phoneNumber, shouldCreateAccount, userId } = route.params;
  const queryServer = useServerQuery();
  const store = useStore<RootState>();
  const { onOpen } = use(AlertContext);
  const { classId, goToExplore, goToLogin, onClose } = use(BookEventNoAuthContext);
  const [verificationCode, setVerificationCode] = useState<string | null>(null);
  const { data } = useQuery(
    classQuery,
    classId == null ? skipToken : { variables: { input: { id: classId } } },
  );
  const [registerAnonymousUser] = useSendMutation(registerAnonymousMutation, { requiresCompleteData: true });
  const [sendVerificationCode] = useSendMutation(sendVerificationCodeMutation);

  const isMounted = useIsMounted();
  const showError = (messageText: string) => {
    // Don't open the alert after the guest has closed this modal. It would appear in the next modal instead.
    if (isMounted.current) onOpen({ isInModal: true, isOpen: true, messageText, titleText: "Oops!" });
  };
  const openLogin = () => {
    goToLogin();
    onClose();
  };
  const [register, isRegistering] = useExclusiveAction(async () => {
    const request = registerAnonymousUser({ input: { phoneNumber, verificationCode } });
    const error = await signInWithResult(store, request);
    if (!error) return goToExplore();
    // The account may exist even though the response was lost. The guest then has to log in, because the
    // verification code works only once.
    const ownerData = await withTimeout(
      queryServer(ownerQuery, { input: { phoneNumber: convertPhoneNumber(phoneNumber) } }),
    );
    const owner = ownerData?.userByPhoneNumber;
    if (owner && owner.id === userId && !owner.isAnonymous && isMounted.current) {
      return alert("You already have an account", "Please log in with your phone number.", [
        { onPress: openLogin, text: "OK" },
      ]);
    }
    const isCodeWrong = error.message.includes("Invalid verificationCode provided");
    showError(isCodeWrong ? "Verification code incorrect" : "Something went wrong");
  });
  const [resend, isResending] = useExclusiveAction(async () => {
    const { error } = await sendVerificationCode({ input: { phoneNumber } });
    if (error) showError("Something went wrong");
  });
  return (
    <BookEventConfirmation
      bookedClass={data?.class}
      bookingCode={getClassBookingCode({ classId, userId })}
      canRegister={shouldCreateAccount && isAnonymous}
      isRegistering={isRegistering}
      isResending={isResending}
      onClose={onClose}
      onRegister={register}
      onResend={resend}
      setVerificationCode={setVerificationCode}
      verificationCode={verificationCode}
    />
  );
};
