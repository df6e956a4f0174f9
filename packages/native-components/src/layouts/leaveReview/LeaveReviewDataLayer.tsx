import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { useBackHandler } from "../../hooks/useBackHandler";
import { useEditForm } from "../../hooks/useEditForm";
import { usePreventSwipeBack } from "../../hooks/usePreventSwipeBack";
import type { RouteName, ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import type { goBack } from "../../utilities/navigation";
import { LeaveReview } from "./LeaveReview";

type LeaveReviewDataLayerProps = Pick<ScreenProps, "navigation"> & {
  /**
   * The profile of the reviewed instructor or venue. It opens after the review if there is no previous
   * screen, for example after a login.
   */
  backupRoute: Pick<Parameters<typeof goBack>[0], "backupParams"> & { backupRouteName: RouteName };
  initialRating?: number | null;
  leaveReview: (review: { comment: string; rating: number }) => Promise<{ error?: ErrorLike }>;
  successMessage: string;
};

export const LeaveReviewDataLayer = ({
  backupRoute,
  initialRating,
  leaveReview,
  navigation,
  successMessage,
}: LeaveReviewDataLayerProps) => {
  const { change, goBack, isSaving, save, values, valuesToSend } = useEditForm({
    ...backupRoute,
    empty: { comment: "", rating: initialRating ?? 1 },
    navigation,
    send: leaveReview,
    showError: (error) => showErrorAlert(error, "Your review wasn’t saved"),
    showSuccess: (leaveScreen) =>
      alert("Review Added", successMessage, [{ text: "OK", onPress: leaveScreen }], { cancelable: false }),
  });
  const confirmLeaving = () => {
    // While the review is being saved, the screen stays open until the server responds.
    if (isSaving) return;
    alert("Leave Before Submitting?", "All unsaved changes will be lost", [
      { text: "Leave", onPress: goBack },
      { text: "Nevermind", style: "cancel" },
    ]);
  };
  const hasComment = valuesToSend.comment !== "";
  useBackHandler(hasComment, confirmLeaving);
  usePreventSwipeBack(hasComment);
  return (
    <LeaveReview
      comments={values.comment}
      isSaving={isSaving}
      onPressBack={confirmLeaving}
      rating={values.rating}
      save={save}
      setComments={(comment) => change({ comment })}
      setRating={(rating) => change({ rating })}
    />
  );
};
