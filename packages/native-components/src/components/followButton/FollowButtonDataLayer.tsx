import { graphql, useSendMutation } from "../../graphql";
import { useLoginGate } from "../../hooks/useLoginGate";
import { useOptimisticValue } from "../../hooks/useOptimisticValue";
import { FollowButton, type FollowButtonBaseProps } from "./FollowButton";
import { generateAlert, generateOnPressFollow } from "./FollowButton.utils";

export const addInstructorToFavoritesMutation = graphql(`
  mutation InstructorProfile_addInstructorToFavoritesMutation($input: AddInstructorToFavoritesInput!) {
    addInstructorToFavorites(input: $input) { id isFavorite subscribersTotal }
  }
`);

export const removeInstructorFromFavoritesMutation = graphql(`
  mutation InstructorProfile_removeInstructorFromFavoritesMutation(
    $input: RemoveInstructorFromFavoritesInput!
  ) {
    removeInstructorFromFavorites(input: $input) { id isFavorite subscribersTotal }
  }
`);

const MY_INSTRUCTORS_QUERY = "ExploreMyInstructors_instructorsFeedQuery";

type FollowButtonProps = FollowButtonBaseProps & {
  /** The instructor's id. */
  id: number;
  /** Whether the member follows the instructor. Missing if the caller doesn't know. */
  isFavorite?: boolean | null;
  /** The instructor's name in the alert after following. */
  name?: string | null;
  /**
   * The instructor's name for screen readers. Set this instead of `name` if the alert shouldn't mention the
   * name.
   */
  accessibleName?: string | null;
};

export const FollowButtonDataLayer = ({
  id,
  isFavorite,
  name,
  accessibleName = name,
  ...baseProps
}: FollowButtonProps) => {
  const requireLogin = useLoginGate();
  const [addToFavorites] = useSendMutation(addInstructorToFavoritesMutation, {
    // Check again whether the member can write to this instructor. Some instructors only accept messages from
    // their followers.
    refetchQueries: ["DirectMessage_user", MY_INSTRUCTORS_QUERY],
  });
  const [removeFromFavorites] = useSendMutation(removeInstructorFromFavoritesMutation, {
    refetchQueries: [MY_INSTRUCTORS_QUERY],
  });
  const [isFollowing, setIsFollowing] = useOptimisticValue({
    key: `Instructor:${id}.isFavorite`,
    value: isFavorite,
    send: generateOnPressFollow({ addToFavorites, id, removeFromFavorites }),
    onSettled: generateAlert({ name: name || "this instructor" }),
  });
  return (
    <FollowButton
      {...baseProps}
      isFavorite={isFollowing ?? false}
      name={accessibleName}
      onPress={() => requireLogin(() => setIsFollowing(!isFollowing))}
    />
  );
};
