import { colors } from "@quorvale/colors";
import { formatCount } from "@quorvale/core";
import { type StyleProp, View, type ViewStyle } from "react-native";
import { useTheme } from "../../hooks/useTheme";
import { getThemeColor } from "../../utilities/theme";
import { Icon } from "../icon";
import { Touchable } from "../touchable";
import { HIT_SLOP, styles } from "./ReviewStars.styles";

type ReviewStarsProps = {
  /** All stars up to this number are lit. */
  rating?: number | null;
  /** The width and height of one star. */
  size: number;
  /** Shows the unlit stars as filled gray shapes instead of outlines. */
  isFilled?: boolean;
  /** Leaves out the unlit stars. */
  hidesUnlit?: boolean;
  /** Makes the stars pressable. Called with the number of the pressed star. */
  onPress?: (rating: number) => void;
  /** Tells screen readers what is being rated. */
  "aria-label"?: string;
  style?: StyleProp<ViewStyle>;
};

const STARS = [1, 2, 3, 4, 5];
const FILLED_GRAY = "#D8D8D8";

export const ReviewStars = ({
  "aria-label": label,
  hidesUnlit = false,
  isFilled = false,
  onPress,
  rating: givenRating,
  size,
  style,
}: ReviewStarsProps) => {
  const theme = useTheme();
  const rating = givenRating ?? 0;
  const unlitColor = isFilled
    ? FILLED_GRAY
    : getThemeColor({ key: onPress ? "components.reviewStar.inactive" : "text50", theme });
  const stars = STARS.map((star) => (
    <Icon
      color={star <= rating ? colors.yellow[600] : unlitColor}
      height={size}
      key={star}
      name={isFilled || star <= rating ? "star" : "starOutlined"}
      width={size}
    />
  ));
  if (!onPress) {
    return (
      <View accessible aria-label={`${rating} of 5 stars`} role="img" style={[styles.row, style]}>
        {hidesUnlit ? stars.slice(0, rating) : stars}
      </View>
    );
  }
  return (
    <View aria-label={label} role="radiogroup" style={[styles.choice, style]}>
      {STARS.map((star, index) => (
        <Touchable
          accessibilityRole="radio"
          aria-checked={star === rating}
          aria-label={formatCount(star, "star")}
          hitSlop={HIT_SLOP}
          key={star}
          onPress={() => onPress(star)}
        >
          {stars[index]}
        </Touchable>
      ))}
    </View>
  );
};
