/*
 * Draws the row with the high-five and comment buttons, and the entry's comments below it. It
 * keeps no state: `ActionBarDataLayer` passes in the count and whether the member's own high five
 * is part of it, and handles the presses. In a list, only the first comment is shown, while the
 * count beside the buttons still covers all of them.
 */
import { formatCount } from "@quorvale/core";
import { View } from "react-native";
import { useThemeStyles } from "../../../hooks/useTheme";
import { getAccessibilityLabel } from "../../../utilities/texts";
import { Button } from "../../button";
import { icons } from "../../icon/icons";
import { Text } from "../../text";
import { Comment } from "../comment";
import type { FeedEntry } from "../FeedItem.fragments";
import { ThumbsUp } from "../thumbsUp";
import { stylesheets } from "./ActionBar.styles";

export type ActionBarBaseProps = Pick<FeedEntry, "comments" | "id"> & {
  isDetailsScreen: boolean;
  /**
   * Called when the "Comment" button is pressed. The bar has no text field itself, so the parent
   * decides where the comment is written.
   */
  onAddComment: () => void;
  /** The id of the member who created the entry. */
  ownerId?: number;
  /**
   * Isn't visible. It only goes into the accessibility labels of the two buttons.
   */
  ownerName?: string;
};

type ActionBarProps = ActionBarBaseProps & {
  /**
   * Sets the button's color and its selected state, and is passed on to the thumb.
   */
  hasHighFived: boolean;
  /**
   * Includes the member's own high five. At 0, the button shows the words "High Five" instead of a
   * number.
   */
  highFiveCount: number;
  onPressHighFive: () => void;
};

/** The high fives and comments below an entry. */
export const ActionBar = ({
  hasHighFived,
  highFiveCount,
  id,
  isDetailsScreen,
  onAddComment,
  onPressHighFive,
  ownerId,
  ownerName,
  ...entry
}: ActionBarProps) => {
  const themed = useThemeStyles(stylesheets);
  // A missing list counts as empty, so the count, the divider and the comments are all left out.
  // `comments` stays in the rest props above, which leaves its name free for this variable.
  const comments = entry.comments ?? [];
  // The end index passed to `slice` is `undefined` on the details screen, which keeps the whole
  // list. Elsewhere it is 1, so an entry with 4 comments shows one of them next to a count of 4.
  return (
    <>
      <View style={stylesheets.main.row}>
        <View>
          <Button
            aria-label={getAccessibilityLabel(
              highFiveCount ? `High Five ${highFiveCount}` : "High Five",
              ownerName,
            )}
            aria-selected={hasHighFived}
            color={hasHighFived ? "orange" : "transparent"}
            onPress={onPressHighFive}
            textStyle={stylesheets.main.highFiveText}
          >
            {highFiveCount || "High Five"}
          </Button>
          <View style={stylesheets.main.thumbsUp}>
            <ThumbsUp hasHighFived={hasHighFived} />
          </View>
        </View>
        <Button
          aria-label={getAccessibilityLabel("Comment", ownerName)}
          onPress={onAddComment}
          prependImage={icons.message}
        >
          Comment
        </Button>
        {comments.length > 0 && (
          <Text numberOfLines={1} style={themed("commentCount")}>
            {formatCount(comments.length, "Comment")}
          </Text>
        )}
      </View>
      {comments.length > 0 && <View style={themed("divider")} />}
      {comments.slice(0, isDetailsScreen ? undefined : 1).map((comment) => (
        <Comment
          {...comment}
          feedItemId={id}
          isDetailsScreen={isDetailsScreen}
          key={comment.id}
          ownerId={ownerId}
        />
      ))}
    </>
  );
};
