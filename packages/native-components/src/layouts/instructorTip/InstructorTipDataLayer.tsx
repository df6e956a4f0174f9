/*
 * Runs the two steps of giving a tip: the member chooses an amount, then pays. The amount, the
 * message and the time of the decision live here, above both steps, so they outlast the switch
 * from one to the other. The instructor is looked up by URL slug and the class, if there is one,
 * by id.
 */
import { skipToken, useQuery } from "@apollo/client/react";
import { useState } from "react";
import { NotFound } from "../../components/notFound";
import { isNotFound } from "../../graphql";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { RouteParams } from "../../routes";
import type { Navigation } from "../../utilities/navigation";
import { AmountStep } from "./amountStep";
import { classQuery, instructorByUrlSlugQuery } from "./InstructorTip.operations";
import { getClassElapsedSeconds } from "./InstructorTip.utils";
import { PaymentStep } from "./paymentStep";

type InstructorTipProps = {
  /** That of the review modal can't leave it. */
  navigation: Navigation;
  route: { readonly params?: RouteParams["InstructorTip"] };
};

export const InstructorTipDataLayer = ({ navigation, route }: InstructorTipProps) => {
  // The route may come without params, so each of these can be undefined.
  const { classElapsedSeconds, classId, isPlayingVODStream, urlSlug } = route.params ?? {};
  const [amount, setAmount] = useState<number | null>(null);
  /** When the member went on to pay; null until then. */
  const [decisionTime, setDecisionTime] = useState<number | null>(null);
  const [message, setMessage] = useState("");
  // Without a class id the query is skipped, and the tip simply has no class.
  const { data: classData, loading: isClassLoading } = useQuery(
    classQuery,
    classId == null ? skipToken : { variables: { input: { id: classId } } },
  );
  const { data, error, loading } = useQuery(
    instructorByUrlSlugQuery,
    urlSlug ? { variables: { input: { urlSlug } } } : skipToken,
  );
  const { answer: instructor, hasFailed } = useLastAnswer(data?.instructorByUrlSlug, { loading });
  const tippedClass = classData?.class;

  // A failure without an error, or with a not-found error, means there is no such instructor.
  // Other errors go on to the steps as `hasFailed`.
  if (hasFailed && (!error || isNotFound(error))) return <NotFound />;
  const shared = { hasFailed, instructor, message, navigation, urlSlug };
  // Going back clears `decisionTime` but not `amount`, so the first step opens again with the
  // amount chosen before.
  if (amount === null || decisionTime === null) {
    return (
      <AmountStep
        {...shared}
        amount={amount}
        className={tippedClass?.name}
        onNext={(chosenAmount) => {
          // Both are set together, as the payment step needs both. The time is frozen here so that
          // a slow payment doesn't move the tip: with a stream that started at 1000 and a decision
          // at 1090.7, the tip stays at second 90.
          setAmount(chosenAmount);
          setDecisionTime(Date.now() / 1000);
        }}
        setMessage={setMessage}
      />
    );
  }
  // `isClassLoading` holds only while no class is there yet. Until then the start of the stream is
  // unknown, and the elapsed time of a live class would be null.
  return (
    <PaymentStep
      {...shared}
      amount={amount}
      classElapsedSeconds={getClassElapsedSeconds({
        classElapsedSeconds,
        decisionTime,
        isPlayingVODStream,
        liveStreamStartTime: tippedClass?.liveStreamStartTime,
      })}
      classId={classId}
      isClassLoading={isClassLoading && !tippedClass}
      onPrev={() => setDecisionTime(null)}
    />
  );
};
