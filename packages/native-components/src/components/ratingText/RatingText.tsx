/*
 * Shows a star with the average and the count or, without ratings, nothing, "NEW" or "No reviews
 * yet". The count alone decides whether there is a rating.
 */
import { colors } from "@quorvale/colors";
import { type StyleProp, type TextStyle, View, type ViewStyle } from "react-native";
import { Icon } from "../icon";
import { Text } from "../text";
import { SIZES, styles } from "./RatingText.styles";
import { isNewInstructor } from "./RatingText.utils";

type RatingTextProps = {
  /** The average rating. */
  rating?: number | null;
  /** The number of ratings. */
  ratingTotal?: number | null;
  /** When the instructor was approved, in Unix seconds. */
  approvedTime?: number | null;
  /** Whether to render nothing if there are no ratings. Defaults to true. */
  hideNoRatings?: boolean | null;
  size?: keyof typeof SIZES | null;
  /**
   * Has no effect on "NEW", which is rendered without the container.
   */
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Applied only to an actual rating, not to the texts that replace it.
   */
  textStyle?: StyleProp<TextStyle>;
};

export const RatingText = ({
  approvedTime,
  containerStyle,
  hideNoRatings,
  rating,
  ratingTotal,
  size,
  textStyle,
}: RatingTextProps) => {
  const { fontSize, starHeight, starWidth } = SIZES[size ?? "medium"];
  // A missing count is treated as 0, so an average of 4.5 without a count is still unrated.
  const isRated = (ratingTotal ?? 0) > 0;
  // Comes before the check for new instructors, so "NEW" also needs `hideNoRatings` to be false.
  if (!isRated && (hideNoRatings ?? true)) return null;
  if (!isRated && isNewInstructor(approvedTime))
    return <Text style={[styles.newText, { fontSize }]}>NEW</Text>;
  // The average isn't rounded: 4.25 with one rating reads "4.25 (1)".
  return (
    <View style={[styles.row, containerStyle]}>
      <Icon color={colors.gold[900]} height={starHeight} name="star" style={styles.star} width={starWidth} />
      <Text numberOfLines={1} style={[styles.text, { fontSize }, isRated && textStyle]}>
        {isRated ? `${rating ?? 0} (${ratingTotal})` : "No reviews yet"}
      </Text>
    </View>
  );
};
