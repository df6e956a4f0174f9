import { KeyboardForm } from "@quorvale/device";
import { ReviewStars } from "../../components/reviewStars";
import { ScreenFrame } from "../../components/screenFrame";
import { TextInput } from "../../components/textInput";
import { useThemeStyles } from "../../hooks/useTheme";
import { stylesheets } from "./LeaveReview.styles";

type LeaveReviewProps = {
  comments: string;
  isSaving: boolean;
  onPressBack: () => void;
  rating: number;
  save: () => void;
  setComments: (comments: string) => void;
  setRating: (rating: number) => void;
};

export const LeaveReview = ({
  comments,
  isSaving,
  onPressBack,
  rating,
  save,
  setComments,
  setRating,
}: LeaveReviewProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <ScreenFrame
      onPressBack={onPressBack}
      onPressRight={save}
      right="Save"
      rightIsDisabled={isSaving}
      title="Leave a Review"
    >
      <KeyboardForm contentContainerStyle={stylesheets.main.content}>
        <ReviewStars
          aria-label="Rating"
          isFilled
          onPress={setRating}
          rating={rating}
          size={32}
          style={themed("stars")}
        />
        <TextInput
          autoFocus
          multiline
          onChangeText={setComments}
          placeholder="Let others know what you think..."
          style={stylesheets.main.comment}
          value={comments}
        />
      </KeyboardForm>
    </ScreenFrame>
  );
};
