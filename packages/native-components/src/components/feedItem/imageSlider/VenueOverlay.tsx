/*
 * Covers a page of the slider with the venue's name, its city and distance, its rating and its
 * number of check-ins. The texts stand at the bottom, where the overlay's gradient is darkest, so
 * they stay readable on a bright photo. The overlay doesn't need a picture behind it:
 * `ImageSlider` also shows it on a page without one.
 */
import { shortNumber } from "@quorvale/core";
import { View } from "react-native";
import { getCityDistanceText } from "../../../utilities/places";
import { Icon } from "../../icon";
import { RatingText } from "../../ratingText";
import { Text } from "../../text";
import type { FeedPictures } from "../FeedItem.fragments";
import { stylesheets } from "./ImageSlider.styles";

/**
 * A fixed color, like the overlay's dark background, so neither of them changes with the theme.
 */
const CHECKIN_ORANGE = "#F89D49";

const { main: styles } = stylesheets;

/** Shows the venue's name and details over its picture. */
export const VenueOverlay = ({
  city,
  distance,
  name,
  rating,
  ratingTotal,
  totalCheckins,
}: NonNullable<FeedPictures["gym"]>) => (
  <View style={styles.overlay}>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    <View style={styles.details}>
      <Text style={styles.detailText}>{getCityDistanceText({ city, distance })}</Text>
      <RatingText
        hideNoRatings
        rating={rating}
        ratingTotal={ratingTotal}
        size="tiny"
        textStyle={styles.detailText}
      />
      <View style={styles.checkins}>
        <Icon color={CHECKIN_ORANGE} height={12} name="mapMarker" width={12} />
        <Text style={styles.detailText}>{`${shortNumber(totalCheckins)} Check Ins`}</Text>
      </View>
    </View>
  </View>
);
