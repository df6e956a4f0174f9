import { skipToken, useQuery } from "@apollo/client/react";
import { useEffect, useEffectEvent, useState } from "react";
import { usePaymentMethodSelection } from "../../context/paymentMethodSelection";
import { isConfirmedMissing } from "../../graphql";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { RouteParams } from "../../routes";
import type { Navigation } from "../../utilities/navigation";
import { NotFound } from "../notFound";
import { AmountStep } from "./amountStep";
import { classQuery, instructorByUrlSlugQuery } from "./InstructorTip.operations";
import { getClassElapsedSeconds } from "./InstructorTip.utils";
import { PaymentStep } from "./paymentStep";

/** Components that embed this screen can pass the route parameters as props. */
type InstructorTipProps = RouteParams["InstructorTip"] & {
  /** In the review modal, `navigation` can't open screens outside the modal. */
  navigation: Navigation;
  /**
   * Called after the payment if `shouldAllowWideScreen` is set. Otherwise, the app returns to the previous
   * screen.
   */
  onClose?: () => void;
  route: { readonly params?: RouteParams["InstructorTip"] };
  /** Whether the buttons are below the content instead of in the header. */
  shouldAllowWideScreen?: boolean;
  shouldHideHeader?: boolean;
};

export const InstructorTipDataLayer = ({
  navigation,
  onClose,
  route: { params },
  shouldAllowWideScreen = false,
  shouldHideHeader = false,
  ...hostProps
}: InstructorTipProps) => {
  const classElapsedSeconds = hostProps.classElapsedSeconds ?? params?.classElapsedSeconds;
  const classId = hostProps.classId ?? params?.classId;
  const isPlayingVODStream = hostProps.isPlayingVODStream || params?.isPlayingVODStream;
  const urlSlug = hostProps.urlSlug ?? params?.urlSlug;
  const [amount, setAmount] = useState<number | null>(null);
  /** When the member continued to the payment, in Unix seconds. Null until then. */
  const [decisionTime, setDecisionTime] = useState<number | null>(null);
  const [message, setMessage] = useState("");
  // Clears the selected card only when this screen closes. The card stays selected if the member goes back to
  // change the amount.
  const { removeSelection } = usePaymentMethodSelection();
  const clearSelectedCard = useEffectEvent(removeSelection);
  useEffect(() => () => clearSelectedCard(), []);
  const { data: classData, loading: isClassLoading } = useQuery(
    classQuery,
    classId == null ? skipToken : { variables: { input: { id: classId } } },
  );
  const { data, error, loading } = useQuery(
    instructorByUrlSlugQuery,
    urlSlug ? { variables: { input: { urlSlug } } } : skipToken,
  );
  const { retained: instructor, hasFailed } = useRetainedData(data?.instructorByUrlSlug, { loading });
  const tippedClass = classData?.class;

  if (hasFailed && isConfirmedMissing(error)) return <NotFound />;
  const sharedProps = { hasFailed, instructor, message, shouldAllowWideScreen, urlSlug };
  if (amount === null || decisionTime === null) {
    return (
      <AmountStep
        {...sharedProps}
        amount={amount}
        className={tippedClass?.name}
        onNext={(chosenAmount) => {
          setAmount(chosenAmount);
          setDecisionTime(Date.now() / 1000);
        }}
        setMessage={setMessage}
        shouldHideHeader={shouldHideHeader}
      />
    );
  }
  return (
    <PaymentStep
      {...sharedProps}
      amount={amount}
      classElapsedSeconds={getClassElapsedSeconds({
        classElapsedSeconds,
        decisionTime,
        isPlayingVODStream,
        liveStreamStartTime: tippedClass?.liveStreamStartTime,
      })}
      classId={classId}
      isClassLoading={isClassLoading && !tippedClass}
      navigation={navigation}
      onClose={onClose}
      onPrev={() => setDecisionTime(null)}
    />
  );
};
