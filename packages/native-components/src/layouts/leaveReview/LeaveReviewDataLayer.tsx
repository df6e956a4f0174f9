import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { useEffect } from "react";
import { useBackHandler } from "../../hooks/useBackHandler";
import { useEditForm } from "../../hooks/useEditForm";
import type { RouteName, ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import type { goBack } from "../../utilities/navigation";
import { LeaveReview } from "./LeaveReview";

type LeaveReviewDataLayerProps = Pick<ScreenProps, "navigation"> & {
  /** The page of what is reviewed, for whoever signed in on the way here. */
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
  const { change, goBack, isSaving, save, values } = useEditForm({
    ...backupRoute,
    empty: { comment: "", rating: initialRating ?? 1 },
    navigation,
    send: leaveReview,
    showError: (error) => showErrorAlert(error, "Your review wasn’t saved"),
    showSuccess: (leaveScreen) =>
      alert("Review Added", successMessage, [{ text: "OK", onPress: leaveScreen }], { cancelable: false }),
  });
  const confirmLeaving = () => {
    // What was pressed is on its way: the screen waits for the answer.
    if (isSaving) return;
    alert("Leave Before Submitting?", "All unsaved changes will be lost", [
      { text: "Leave", onPress: goBack },
      { text: "Nevermind", style: "cancel" },
    ]);
  };
  const hasComment = values.comment !== "";
  useBackHandler(hasComment, confirmLeaving);
  useEffect(() => {
    // An iPhone's swipe leaves without a question. `true` would bring one to Android.
    navigation.setOptions({ gestureEnabled: hasComment ? false : undefined });
  }, [hasComment, navigation]);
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
