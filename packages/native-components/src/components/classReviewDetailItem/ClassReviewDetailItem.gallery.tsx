/*
 * Example states of a review row: one with a long comment and both press handlers, and two without
 * handlers, in which only part of the review is filled in.
 */
import { ReviewDetailItem } from "./ClassReviewDetailItem";

const onPress = () => {};
const user = { id: 1, firstname: "Anna", lastname: "Berg", photo: null };

export const isFullWidth = true;

export const states = {
  "for the instructor": (
    <ReviewDetailItem
      feedback="I could hardly walk the next day, and I’ll be back on Thursday with my sister and two friends"
      onPressAvatar={onPress}
      onPressMessage={onPress}
      rating={4}
      user={user}
    />
  ),
  "stars only": <ReviewDetailItem feedback="" rating={5} user={user} />,
  "comment only": <ReviewDetailItem feedback="Loved it!" rating={null} user={user} />,
};
