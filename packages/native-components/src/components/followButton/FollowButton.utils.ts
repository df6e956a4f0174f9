import type { ErrorLike } from "@apollo/client";
import { alert } from "@quorvale/device";
import { analytics } from "../../utilities/analytics";
import { showErrorAlert } from "../../utilities/errors";

type SendMutation = (variables: { input: { instructorId: number } }) => Promise<{ error?: ErrorLike }>;

/** Follows the instructor or, with false, no longer does. */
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

/** Tells what following is good for, once it worked. A failure may come when the button is long out of sight. */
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
