import { ReviewStars } from "../reviewStars";
import { styles } from "./Review.styles";

/** Shows only as many stars as the member gave. */
export const StarRating = ({ rating }: { rating: number | null }) => (
  <ReviewStars hidesUnlit rating={rating} size={16} style={styles.stars} />
);
