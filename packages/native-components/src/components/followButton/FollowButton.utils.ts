import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { analytics } from "../../utilities/analytics";
import { showErrorAlert } from "../../utilities/errors";

type SendMutation = (variables: { input: { instructorId: number } }) => Promise<{ error?: ErrorLike }>;

/** Makes a function that follows the instructor or, if called with false, unfollows them. */
export const generateOnPressFollow =
  ({
    addToFavorites,
    id,
    removeFromFavorites,
  }: {
    addToFavorites: SendMutation;
    id: number;
    removeFromFavorites: SendMutation;
  }) =>
  async (shouldFollow: boolean) => {
    const outcome = await (shouldFollow ? addToFavorites : removeFromFavorites)({
      input: { instructorId: id },
    });
    if (!outcome.error) {
      analytics.track(shouldFollow ? "followed_instructor" : "unfollowed_instructor", {
        instructorId: id,
      });
    }
    return outcome;
  };

/**
 * Makes a handler that shows the result of following or unfollowing. It uses an alert, because the button may
 * no longer be visible.
 */
export const generateAlert =
  ({ name }: { name: string }) =>
  (isFollowing: boolean, error?: ErrorLike): void => {
    if (error) {
      showErrorAlert(error);
    } else if (isFollowing) {
      alert(
        `You're following ${name}`,
        `We’ll let you know about ${name}’s upcoming classes and new video uploads`,
      );
    }
  };
