/*
 * Builds the block with the name, rating, check-in count, place, opening state and remaining
 * visits of a venue. The fields come from one fragment, which also includes what the rating and
 * opening components ask for. The texts are computed before the markup, and a line whose text is
 * missing is left out. Two of them depend on more than the venue: the hours on the current time,
 * the visits on the member's plan.
 */
import { colors } from "@quorvale/colors";
import { getGymOpenClosedText } from "@quorvale/core";
import { View } from "react-native";
import { assets } from "../../assets";
import { OpenClosedMessage } from "../../components/openClosedMessage";
import { Picture } from "../../components/picture";
import { RatingText } from "../../components/ratingText";
import { Text } from "../../components/text";
import { graphql, type ResultOf } from "../../graphql";
import { useMemberPlan } from "../../hooks/member";
import { useThemeStyles } from "../../hooks/useTheme";
import { useTimeDependentValue } from "../../hooks/useTimeDependentValue";
import { getCityDistanceText, getRemainingVisitsText } from "../../utilities/places";
import { SCREEN_PADDING } from "../../utilities/platform";
import { createStylesheets } from "../../utilities/theme";

/**
 * `businessHours`, `rating` and `ratingTotal` aren't listed here although the view reads them.
 * They come in through the two spread fragments, so removing a spread also takes away fields that
 * this component uses itself.
 */
const fragments = {
  gym: graphql(
    `
      fragment VenueProfileKeyInfo on Gym2 {
        id
        city
        distance
        isElite
        isOpen
        name
        remainingVisits
        totalCheckins
        ...OpenClosedMessage
        ...RatingTextGym
      }
    `,
    [OpenClosedMessage.fragments.gym, RatingText.fragments.gym],
  ),
};

type KeyInfoGym = ResultOf<typeof fragments.gym>;

/**
 * `elite` and `eliteText` are split: the colors and the border width follow the theme in
 * `template`, the fixed measurements are in `main`. The same name in both parts is what lets
 * `themed` find them together.
 */
const stylesheets = createStylesheets({
  template: {
    elite: {
      backgroundColor: "screens.venueProfile.eliteBackground",
      borderColor: "screens.venueProfile.eliteBorder",
      borderWidth: "screens.venueProfile.eliteBorderWidth",
    },
    eliteText: { color: "screens.venueProfile.eliteText" },
  },
  main: {
    checkins: { alignItems: "center", flexDirection: "row" },
    checkinsPicture: { marginRight: 4, marginTop: 1 },
    container: { paddingHorizontal: SCREEN_PADDING, paddingVertical: 20 },
    elite: { borderRadius: 6, height: 26, marginTop: 3, paddingHorizontal: 8, paddingTop: 3 },
    eliteText: { fontSize: 10 },
    light: { opacity: 0.8 },
    name: { flexShrink: 1, fontSize: 24, marginRight: 8, marginTop: 5 },
    nameRow: { alignItems: "flex-start", flexDirection: "row", marginBottom: 9 },
    place: { marginTop: 3 },
    rating: { marginRight: 16 },
    ratingRow: { alignItems: "center", flexDirection: "row" },
  },
});

/**
 * Styles without a themed part are read from here directly, without going through the hook.
 */
const { main } = stylesheets;

/** The most important information about the venue, at the top of its page. */
const KeyInfoView = (gym: KeyInfoGym) => {
  // The whole venue is kept as `gym` instead of being destructured in the parameters, because
  // `remainingVisits` is read from it further down.
  const themed = useThemeStyles(stylesheets);
  const { businessHours, city, distance, isElite, isOpen, name, rating, ratingTotal, totalCheckins } = gym;
  // The text depends on the current time, so the hook gets a function that it can call again
  // rather than a finished string. It also runs for a closed venue, whose text isn't shown,
  // because hooks can't be called conditionally.
  const hoursText = useTimeDependentValue(() => getGymOpenClosedText({ businessHours }));
  // May turn out empty. The markup converts it to a boolean first, because React Native doesn't
  // accept a bare string inside a `View`.
  const locationText = getCityDistanceText({ city, distance });
  // Only members whose plan includes venues have monthly visits. The others need a buddy pass.
  const { hasVenueAccess } = useMemberPlan();
  // Without venue access this is false, so the line is left out whatever the number of remaining
  // visits.
  const visitsText =
    hasVenueAccess && getRemainingVisitsText(gym.remainingVisits, "monthly visits remaining here");
  // Only an explicit false for `isOpen` replaces the hours with "Currently Closed"; a null value
  // keeps them. A missing check-in count is shown as "0 Check Ins", and a venue without ratings
  // leaves only the check-ins in that row.
  return (
    <View style={main.container}>
      <View style={main.nameRow}>
        <Text role="heading" style={main.name}>
          {name}
        </Text>
        {isElite && (
          <View style={themed("elite")}>
            <Text style={themed("eliteText")}>Elite</Text>
          </View>
        )}
      </View>
      <View style={main.ratingRow}>
        <RatingText
          containerStyle={main.rating}
          hideNoRatings
          rating={rating}
          ratingTotal={ratingTotal}
          size="medium"
          textStyle={main.light}
        />
        <View style={main.checkins}>
          <Picture
            color={colors.gold[900]}
            height={14}
            source={assets.checkin}
            style={main.checkinsPicture}
            width={14}
          />
          <Text style={main.light}>{`${totalCheckins ?? 0} Check Ins`}</Text>
        </View>
      </View>
      {!!locationText && <Text style={[main.place, main.light]}>{locationText}</Text>}
      {/* Hides the business hours of a venue that is closed to members. */}
      <OpenClosedMessage message={isOpen === false ? "Currently Closed" : hoursText} />
      {visitsText && <Text style={[main.place, main.light]}>{visitsText}</Text>}
    </View>
  );
};

/**
 * The page query needs the fragment as `KeyInfo.fragments.gym`, next to the spread of the same
 * fragment by name.
 */
export const KeyInfo = Object.assign(KeyInfoView, { fragments });
