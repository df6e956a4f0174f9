import { ReviewStars } from "../reviewStars";
import { styles } from "./Review.styles";

/** As many stars as somebody gave. */
export const StarRating = ({ rating }: { rating: number | null }) => (
  <ReviewStars hidesUnlit rating={rating} size={16} style={styles.stars} />
);
