/*
 * Renders the card of one venue from the props it gets, without fetching anything. A loaded venue
 * becomes a pressable card with photo, name, rating, address and activities. Until there is one, a
 * card of the same style shows the loading or failed state.
 */
import { colors } from "@quorvale/colors";
import { formatCount } from "@quorvale/core";
import { Image, View } from "react-native";
import { AsyncContent } from "../../../../components/asyncContent";
import { Icon } from "../../../../components/icon";
import { LoadingBox } from "../../../../components/loadingBox";
import { Text } from "../../../../components/text";
import { Touchable } from "../../../../components/touchable";
import { useThemeStyles } from "../../../../hooks/useTheme";
import { getCityDistanceText } from "../../../../utilities/places";
import { addImageParams } from "../../../../utilities/urls";
import type { GymDetails } from "../ExploreMap.operations";
import { stylesheets } from "../ExploreMap.styles";

const { main } = stylesheets;

/** The size of the requested photo, which is twice the size at which it is shown. */
const PHOTO_PARAMS = { h: 200, w: 280 };

const VenueDetails = ({
  activities,
  address,
  backgroundImage,
  city,
  name,
  rating,
  ratingTotal,
  state,
}: GymDetails) => {
  // The image is left out when this gives no URL, and the texts then take the full width of the
  // card.
  const photo = addImageParams(backgroundImage, PHOTO_PARAMS);
  // `!!ratingTotal` hides the rating row for null and for 0. A bare `ratingTotal &&` would hand
  // the number 0 to the `View`, and React Native can't render a number outside a `Text`. The
  // address and city lines are skipped in the same way when they are empty.
  return (
    <>
      {photo && <Image source={{ cache: "force-cache", uri: photo }} style={main.photo} />}
      <View style={main.cardTexts}>
        <Text numberOfLines={1} style={main.cardName}>
          {name}
        </Text>
        {!!ratingTotal && (
          <View style={main.cardRating}>
            <Icon color={colors.gold[900]} height={11} name="star" width={11} />
            <Text style={main.cardDetail}>{`${rating} (${formatCount(ratingTotal, "Rating")})`}</Text>
          </View>
        )}
        {[address, getCityDistanceText({ city, state })].map(
          (line) =>
            !!line && (
              <Text key={line} numberOfLines={1} style={main.cardDetail}>
                {line}
              </Text>
            ),
        )}
        <Text numberOfLines={2} style={main.cardDetail}>
          {activities?.map((activity) => activity.name).join(" ● ")}
        </Text>
      </View>
    </>
  );
};

type VenueCardProps = {
  goToGym: () => void;
  /**
   * Undefined while there is nothing to show, whether because of loading or a failure.
   */
  gym: GymDetails | undefined;
  hasFailed: boolean;
  isLoading: boolean;
};

/** The card of the venue that is selected on the map. Pressing the card opens the venue's page. */
export const VenueCard = ({ goToGym, gym, hasFailed, isLoading }: VenueCardProps) => {
  const themed = useThemeStyles(stylesheets);
  // Both branches use this style, so the card keeps its size and position when the venue arrives.
  const cardStyle = themed("card");
  // The venue takes precedence over both flags: while `gym` is set, neither a reload nor a failed
  // request replaces the card's content. Without a venue, the card can't be pressed.
  return gym ? (
    <Touchable onPress={goToGym} style={cardStyle}>
      <VenueDetails {...gym} />
    </Touchable>
  ) : (
    <View style={cardStyle}>
      <AsyncContent
        hasFailed={hasFailed}
        isLoading={isLoading}
        isSmall
        placeholder={<LoadingBox style={main.photo} />}
      >
        {null}
      </AsyncContent>
    </View>
  );
};
