import { SIZES } from "../pillButton";
import { FollowButtonDataLayer } from "./FollowButtonDataLayer";

export {
  addInstructorToFavoritesMutation,
  removeInstructorFromFavoritesMutation,
} from "./FollowButtonDataLayer";

/**
 * A button to follow or unfollow an instructor: `<FollowButton id={id} isFavorite={isFavorite}
 * name={firstname} />`.
 */
export const FollowButton = Object.assign(FollowButtonDataLayer, { SIZES });
