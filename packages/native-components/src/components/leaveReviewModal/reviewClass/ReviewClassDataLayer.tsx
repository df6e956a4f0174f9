/*
 * Connects the review step to the navigator: it reads the shared form from the context, measures
 * the safe area and decides whether a tip can be offered.
 */
import type { StackScreenProps } from "@react-navigation/stack";
import { use } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { getSlugIfTippable } from "../../../utilities/people";
import { bottomPadding, topPadding } from "../../../utilities/safeArea";
import type { ReviewSteps } from "../reviewSteps";
import { ReviewFormContext } from "../useReviewForm";
import { ReviewClass } from "./ReviewClass";

export const ReviewClassDataLayer = ({ navigation, route }: StackScreenProps<ReviewSteps, "ReviewClass">) => {
  const insets = useSafeAreaInsets();
  const form = use(ReviewFormContext);
  // The context is null outside `LeaveReviewModal`.
  if (!form) return null;
  // Both values are undefined until the class has loaded.
  const { id: classId, instructor2 } = form.reviewedClass ?? {};
  // Without a slug, the step gets no `onPressTip` and shows no tip button.
  const urlSlug = getSlugIfTippable(instructor2);
  // `route.params` is undefined for this step, so `originalParams` becomes "{}".
  const openTipStep = () =>
    navigation.push("LeaveTip", {
      classElapsedSeconds: 0,
      classId,
      isPlayingVODStream: true,
      originalParams: JSON.stringify(route.params ?? {}),
      originalRouteName: route.name,
      urlSlug,
    });
  return (
    <ReviewClass
      {...form}
      bottomPadding={bottomPadding({ insets })}
      onPressTip={urlSlug ? openTipStep : undefined}
      topPadding={topPadding({ insets })}
    />
  );
};
