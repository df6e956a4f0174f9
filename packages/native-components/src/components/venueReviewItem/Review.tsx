import { getFullname } from "@quorvale/core";
import dayjs from "dayjs";
import { View } from "react-native";
import { ContactImage } from "../contactImage";
import { Text } from "../text";
import type { GymReview } from "./Review.fragments";
import { styles } from "./Review.styles";
import { StarRating } from "./StarRating";

type ReviewProps = Pick<GymReview, "comment" | "createdTime" | "rating" | "user">;

export const Review = ({ comment, createdTime, rating, user }: ReviewProps) => (
  <View>
    <View style={styles.reviewer}>
      <ContactImage user={user} />
      <View style={styles.names}>
        <Text>{getFullname({ user })}</Text>
        {createdTime !== null && (
          <Text style={styles.date}>{dayjs.unix(createdTime).format("MMM DD, YYYY")}</Text>
        )}
      </View>
    </View>
    <StarRating rating={rating} />
    {!!comment && <Text style={styles.text}>{comment}</Text>}
  </View>
);
