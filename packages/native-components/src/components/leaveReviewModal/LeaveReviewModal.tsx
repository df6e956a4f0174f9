/*
 * Shows the review form and the tip screen as two steps of one modal. The form state is created
 * here, above the navigator, and reaches the steps through `ReviewFormContext`, so what the member
 * typed survives a visit to the tip step.
 */
import { useCloseUnlessPaying } from "../../context/paymentMethodSelection";
import { InstructorTip } from "../instructorTip";
import { MultiStepModal } from "../multiStepModal";
import { ReviewClass } from "./reviewClass";
import type { ReviewSteps } from "./reviewSteps";
import { ReviewFormContext, useReviewForm } from "./useReviewForm";

/** Asks a member how a class was. `LeaveReviewModalProvider`, which wraps every screen, opens this modal. */
export const LeaveReviewModal = () => {
  // Must run inside `LeaveReviewModalContext`, which names the class.
  const form = useReviewForm();
  const close = useCloseUnlessPaying(form.dismiss);
  return (
    <ReviewFormContext value={form}>
      <MultiStepModal<ReviewSteps>
        initialRouteName="ReviewClass"
        onClose={close}
        screens={[
          { Component: ReviewClass, name: "ReviewClass" },
          { Component: InstructorTip, name: "LeaveTip" },
        ]}
        title="Review class"
        visible
      />
    </ReviewFormContext>
  );
};
