/*
 * Shows a summary of the class above the list of its reviews. The two parts load independently:
 * the summary waits for `classInstance`, while the list follows the state of the `reviews` feed,
 * so either can appear first. The feed supplies both parts, with `total` going to the summary and
 * `rows` to the list.
 */
import { FlatList, View } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { ClassCard } from "../../components/classCard";
import {
  ClassReviewDetailItem,
  type ClassReviewDetailItemReview,
} from "../../components/classReviewDetailItem";
import { NoResults } from "../../components/infoScreen";
import { LoadingBox } from "../../components/loadingBox";
import { Separator } from "../../components/separator";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import type { PagedFeed } from "../../hooks/usePagedFeed";
import { useThemeStyles } from "../../hooks/useTheme";
import type { Navigation } from "../../utilities/navigation";
import type { ReviewedClass } from "./EventProfileReviews.operations";
import { stylesheets } from "./EventProfileReviews.styles";
import { ReviewsTotal } from "./ReviewsTotal";

type EventProfileReviewsProps = {
  /** Undefined while loading. */
  classInstance?: ReviewedClass;
  /** Whether the signed-in member is the instructor of the class. */
  isInstructor: boolean;
  navigation: Navigation;
  onPressReview: () => void;
  reviews: PagedFeed<ClassReviewDetailItemReview>;
};

const { main } = stylesheets;

/**
 * A null `hasReviewed` counts as false, so the button then reads "Write a review", and a null
 * rating counts as 0. The direct message button is hidden from everyone but the instructor of the
 * class.
 */
export const EventProfileReviews = ({
  classInstance,
  isInstructor,
  navigation,
  onPressReview,
  reviews: { hasFailed, isLoading, rows, total },
}: EventProfileReviewsProps) => {
  // `useBottomInsetStyle` below is a hook as well. It runs on every render, even during loading,
  // because the list element is created before `AsyncContent` decides what to show. Don't move it
  // behind a condition.
  const themed = useThemeStyles(stylesheets);
  return (
    <>
      <View style={themed("summary")}>
        {classInstance ? (
          <>
            <ClassCard {...classInstance} navigation={navigation} />
            <ReviewsTotal
              hasReviewed={classInstance.hasReviewed ?? false}
              onPressReview={onPressReview}
              rating={classInstance.rating ?? 0}
              reviewsTotal={total}
            />
          </>
        ) : (
          <LoadingBox style={main.loadingCard} />
        )}
      </View>
      <AsyncContent
        hasFailed={hasFailed}
        isLoading={isLoading}
        placeholder={<LoadingBox style={main.loadingReview} />}
      >
        <FlatList
          contentContainerStyle={useBottomInsetStyle()}
          data={rows}
          ItemSeparatorComponent={Separator}
          ListEmptyComponent={<NoResults description="No reviews yet" />}
          renderItem={({ item }) => (
            <ClassReviewDetailItem {...item} hideDMButton={!isInstructor} isInstructor={isInstructor} />
          )}
          showsVerticalScrollIndicator={false}
        />
      </AsyncContent>
    </>
  );
};
