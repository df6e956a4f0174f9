import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { useState } from "react";
import { useOnePress } from "../../hooks/useOnePress";
import type { ScreenProps } from "../../routes";
import { tellFailure } from "../../utilities/failures";
import { goBack } from "../../utilities/navigation";
import { LeaveReview } from "./LeaveReview";

type LeaveReviewDataLayerProps = Pick<ScreenProps, "navigation"> & {
  /** The page of what is reviewed, for whoever signed in on the way here. */
  backup: Pick<Parameters<typeof goBack>[0], "backupParams" | "backupRouteName">;
  initialRating?: number | null;
  leaveReview: (review: { comment: string; rating: number }) => Promise<{ error?: ErrorLike }>;
  thanks: string;
};

export const LeaveReviewDataLayer = ({
  backup,
  initialRating,
  leaveReview,
  navigation,
  thanks,
}: LeaveReviewDataLayerProps) => {
  const [comments, setComments] = useState("");
  const [rating, setRating] = useState(initialRating ?? 1);
  // Whoever has left meanwhile stays where they are.
  const leave = () => {
    if (navigation.isFocused()) goBack({ ...backup, navigation });
  };
  const [save, isSaving] = useOnePress(async () => {
    const { error } = await leaveReview({ comment: comments, rating });
    if (error) tellFailure(error, "Your review wasn’t saved");
    else alert("Review Added", thanks, [{ text: "OK", onPress: leave }], { cancelable: false });
  });
  const askToLeave = () =>
    alert("Leave Before Submitting?", "All unsaved changes will be lost", [
      { text: "Leave", onPress: leave },
      { text: "Nevermind", style: "cancel" },
    ]);
  return (
    <LeaveReview
      comments={comments}
      isSaving={isSaving}
      navigation={navigation}
      onPressBack={askToLeave}
      rating={rating}
      save={save}
      setComments={setComments}
      setRating={setRating}
    />
  );
};
