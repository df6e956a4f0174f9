import { KeyboardForm } from "@quorvale/device";
import { ReviewStars } from "../../components/reviewStars";
import { ScreenFrame } from "../../components/screenFrame";
import { TextInput } from "../../components/textInput";
import { withTheme } from "../../hooks/withTheme";
import type { Navigation } from "../../utilities/navigation";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import { stylesheets } from "./LeaveReview.styles";

type LeaveReviewProps = {
  comments: string;
  isSaving: boolean;
  navigation: Navigation;
  onPressBack: () => void;
  rating: number;
  save: () => void;
  setComments: (comments: string) => void;
  setRating: (rating: number) => void;
  theme?: Theme;
};

const LeaveReviewView = ({
  comments,
  isSaving,
  navigation,
  onPressBack,
  rating,
  save,
  setComments,
  setRating,
  theme,
}: LeaveReviewProps) => (
  <ScreenFrame
    navigation={navigation}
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
        style={getThemeStyles({ styleKeys: "stars", stylesheets, theme })}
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

export const LeaveReview = withTheme(LeaveReviewView);
