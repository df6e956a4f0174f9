import { skipToken, useQuery } from "@apollo/client/react";
import type { StackScreenProps } from "@react-navigation/stack";
import { use, useState } from "react";
import { useStore } from "react-redux";
import { AlertContext } from "../../../context/alert";
import { BookEventNoAuthContext } from "../../../context/bookEventNoAuth";
import { useSendMutation } from "../../../graphql";
import { useOnePress } from "../../../hooks/useOnePress";
import { type RootState, signIn } from "../../../reduxStore";
import { getClassBookingCode } from "../../../utilities/codes";
import type { GuestSteps } from "../GuestBooking.types";
import { BookEventConfirmation } from "./BookEventConfirmation";
import {
  classQuery,
  registerAnonymousMutation,
  sendVerificationCodeMutation,
} from "./BookEventConfirmation.operations";

export const BookEventConfirmationDataLayer = ({
  route,
}: StackScreenProps<GuestSteps, "BookEventConfirmation">) => {
  const { isAnonymous, phoneNumber, shouldCreateAccount, userId } = route.params;
  const store = useStore<RootState>();
  const { onOpen } = use(AlertContext);
  const { classId, goToExplore, onClose } = use(BookEventNoAuthContext);
  const [verificationCode, setVerificationCode] = useState<string | null>(null);
  const { data } = useQuery(
    classQuery,
    classId == null ? skipToken : { variables: { input: { id: classId } } },
  );
  const [registerAnonymousUser] = useSendMutation(registerAnonymousMutation, { needsCleanAnswer: true });
  const [sendVerificationCode] = useSendMutation(sendVerificationCodeMutation);

  const showFault = (messageText: string) =>
    onOpen({ isInModal: true, isOpen: true, messageText, titleText: "Oops!" });
  const [register, isRegistering] = useOnePress(async () => {
    const request = registerAnonymousUser({ input: { phoneNumber, verificationCode } });
    const isSignedIn = await signIn(
      store,
      request.then(({ record }) =>
        record?.accessToken ? { token: record.accessToken, userId: record.user?.id } : null,
      ),
    );
    if (isSignedIn) return goToExplore();
    const { error } = await request;
    const isCodeWrong = error?.message.includes("Invalid verificationCode provided");
    showFault(isCodeWrong ? "Verification code incorrect" : "Something went wrong");
  });
  const [resend, isResending] = useOnePress(async () => {
    const { error } = await sendVerificationCode({ input: { phoneNumber } });
    if (error) showFault("Something went wrong");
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
