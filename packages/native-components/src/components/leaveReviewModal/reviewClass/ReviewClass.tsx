/*
 * Renders the review step: image, class name, two rows of stars, a feedback field and a footer
 * with the buttons. It keeps no state of its own. The values come from `review`, each edit goes
 * back through `changeReview`, and `submit` or `dismiss` ends the form. Only the class name and
 * the tip button have loading placeholders, so the member can already rate and write while the
 * class loads.
 */
import { KeyboardForm } from "@quorvale/device";
import { Image, View } from "react-native";
import { useThemeStyles } from "../../../hooks/useTheme";
import { IS_NARROW_SCREEN, isWeb, SCREEN_PADDING } from "../../../utilities/platform";
import { CloseButton } from "../../closeButton";
import { ContainedButton } from "../../containedButton";
import { LoadingBox } from "../../loadingBox";
import { OutlinedButton } from "../../outlinedButton";
import { ReviewStars } from "../../reviewStars";
import { Text } from "../../text";
import { TextInput } from "../../textInput";
import type { ReviewForm } from "../useReviewForm";
import { stylesheets } from "./ReviewClass.styles";

/**
 * The data layer spreads the whole form into these props and adds the paddings and the tip action.
 */
type ReviewClassProps = ReviewForm & {
  /**
   * Space for the safe area below the buttons. Ignored on the web, where the footer has no bottom
   * padding.
   */
  bottomPadding: number;
  /** Undefined while the instructor loads, or if the instructor can't receive payments. */
  onPressTip?: () => void;
  /**
   * Added to `SCREEN_PADDING` above the close button, except on the web.
   */
  topPadding: number;
};

const STAR_SIZE = 40;
/** On narrow screens, the labels of both buttons only fit side by side at the smaller size. */
const BUTTON_SIZE = IS_NARROW_SCREEN ? "CONDENSED" : undefined;
/**
 * For styles without theme colors. Those with colors go through `themed` in the component.
 */
const { main } = stylesheets;

/**
 * While `isSending` is true, both buttons and the close button are disabled, and `changeReview`
 * drops edits, so the form shows what is being sent. "Done" works during loading, because `submit`
 * fetches a missing class first. Once loading ends without a tip action, the placeholder
 * disappears and "Done" has the row to itself.
 */
export const ReviewClass = ({
  bottomPadding,
  changeReview,
  dismiss,
  isInPerson,
  isLoading,
  isSending,
  onPressTip,
  review,
  reviewedClass,
  submit,
  topPadding,
}: ReviewClassProps) => {
  const themed = useThemeStyles(stylesheets);
  // `||` also catches a name that is empty after trimming: "  " becomes "this instructor", as does
  // a class that hasn't loaded.
  const name = reviewedClass?.instructor2?.user?.firstname?.trim() || "this instructor";
  // Without a URL, the image gets no source but keeps its height and background color, so the form
  // below doesn't jump when the picture arrives.
  const image = reviewedClass?.image?.url;
  // Also the accessible label of the first row of stars, which tells it apart from the second row.
  const question = `How was ${name}'s class?`;
  // `isInPerson` comes from the class that the modal was opened with, not from the query, so the
  // question doesn't change during loading. It also decides which field the second row reads and
  // writes: `venueRating` or `streamQualityRating`. The other one keeps its value and is still
  // sent.
  const secondQuestion = isInPerson ? "How was the venue?" : "How was the live stream quality?";
  return (
    <KeyboardForm
      footer={
        <View style={[main.buttons, { paddingBottom: isWeb ? 0 : bottomPadding }]}>
          {/* Reserves space for the "Send Tip" button. Otherwise, the "Done" button would move when "Send
              Tip" appears. */}
          {isLoading && <LoadingBox style={main.loadingButton} />}
          {onPressTip && (
            <OutlinedButton
              color="BLUE"
              icon="dollarSign"
              iconType={OutlinedButton.ICON_TYPES.leading}
              // Disabled while the review is being sent, because the modal closes once the review is saved.
              isDisabled={isSending}
              isFullWidth
              onPress={onPressTip}
              size={BUTTON_SIZE}
            >
              Send Tip
            </OutlinedButton>
          )}
          <ContainedButton isDisabled={isSending} isFullWidth onPress={submit} size={BUTTON_SIZE}>
            Done
          </ContainedButton>
        </View>
      }
      showsVerticalScrollIndicator={false}
    >
      <Image resizeMode="cover" source={image ? { uri: image } : undefined} style={themed("image")} />
      <CloseButton
        disabled={isSending}
        onPress={dismiss}
        style={themed("close", { top: SCREEN_PADDING + (isWeb ? 0 : topPadding) })}
      />
      <View style={main.form}>
        <Text size="body1" style={main.centered}>
          {question}
        </Text>
        {isLoading ? (
          <LoadingBox style={main.loadingName} />
        ) : (
          <Text size="subtitle1" style={main.name}>
            {reviewedClass?.name}
          </Text>
        )}
        <ReviewStars
          aria-label={question}
          onPress={(classRating) => changeReview({ classRating })}
          rating={review.classRating}
          size={STAR_SIZE}
          style={main.stars}
        />
        <TextInput
          multiline
          numberOfLines={3}
          onChangeText={(feedback) => changeReview({ feedback })}
          placeholder={`Leave a comment or feedback for ${name}...`}
          style={themed("feedback")}
          underlineColorAndroid="transparent"
          value={review.feedback}
        />
        <Text size="body1" style={main.centered}>
          {secondQuestion}
        </Text>
        <ReviewStars
          aria-label={secondQuestion}
          onPress={(rating) =>
            changeReview(isInPerson ? { venueRating: rating } : { streamQualityRating: rating })
          }
          rating={isInPerson ? review.venueRating : review.streamQualityRating}
          size={STAR_SIZE}
          style={main.stars}
        />
      </View>
    </KeyboardForm>
  );
};
