import { getFullname } from "@quorvale/core";
import { Avatar } from "../avatar";
import { IconButton } from "../iconButton";
import { ListItem } from "../listItem";
import { ReviewStars } from "../reviewStars";
import { Text } from "../text";
import { Touchable } from "../touchable";
import type { ClassReviewDetailItemReview } from "./ClassReviewDetailItem.fragments";
import { styles } from "./ClassReviewDetailItem.styles";

type ReviewDetailItemProps = Pick<ClassReviewDetailItemReview, "feedback" | "rating" | "user"> & {
  /** Without it a press on the face does nothing. */
  onPressAvatar?: () => void;
  /** Without it there is no button for it. */
  onPressMessage?: () => void;
};

const AVATAR_SIZE = 40;

export const ReviewDetailItem = ({
  feedback,
  onPressAvatar,
  onPressMessage,
  rating,
  user,
}: ReviewDetailItemProps) => {
  const name = getFullname({ user });
  const avatar = <Avatar size={AVATAR_SIZE} user={user} />;
  return (
    <ListItem
      allowOverflow
      avatar={
        onPressAvatar ? (
          <Touchable aria-label={name} hitSlop={2} onPress={onPressAvatar}>
            {avatar}
          </Touchable>
        ) : (
          avatar
        )
      }
      iconButton={
        onPressMessage && (
          <IconButton
            aria-label={`Message ${name}`}
            icon="messageOutlined"
            onPress={onPressMessage}
            type={IconButton.TYPES.outlined}
          />
        )
      }
      primaryText={name}
    >
      {!!rating && <ReviewStars rating={rating} size={14} style={styles.stars} />}
      {!!feedback && <Text size="body2" style={styles.feedback}>{`“${feedback}”`}</Text>}
    </ListItem>
  );
};
