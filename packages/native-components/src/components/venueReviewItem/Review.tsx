import { getFullname } from "@quorvale/core";
import dayjs from "dayjs";
import { View } from "react-native";
import { ContactImage } from "../contactImage";
import { ReviewStars } from "../reviewStars";
import { Text } from "../text";
import type { GymReview } from "./Review.fragments";
import { styles } from "./Review.styles";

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
    <ReviewStars hidesUnlit rating={rating} size={16} style={styles.stars} />
    {!!comment && <Text style={styles.text}>{comment}</Text>}
  </View>
);
