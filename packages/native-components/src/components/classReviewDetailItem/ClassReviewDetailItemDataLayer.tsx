import { useNavigation } from "@react-navigation/native";
import { goForward } from "../../utilities/navigation";
import { ReviewDetailItem } from "./ClassReviewDetailItem";
import type { ClassReviewDetailItemReview } from "./ClassReviewDetailItem.fragments";

type ClassReviewDetailItemProps = Pick<ClassReviewDetailItemReview, "feedback" | "rating" | "user"> & {
  hideDMButton?: boolean;
  /** The viewer holds the class, and may look the reviewer up. */
  isInstructor?: boolean;
};

export const ClassReviewDetailItemDataLayer = ({
  hideDMButton = false,
  isInstructor = false,
  ...review
}: ClassReviewDetailItemProps) => {
  const navigation = useNavigation();
  const id = review.user?.id;
  const showProfile = () => goForward({ navigation, params: { id }, routeName: "InstructorUserProfile" });
  const writeMessage = () => goForward({ navigation, params: { userId: id }, routeName: "DirectMessage" });
  return (
    <ReviewDetailItem
      {...review}
      onPressAvatar={isInstructor ? showProfile : undefined}
      onPressMessage={hideDMButton ? undefined : writeMessage}
    />
  );
};
