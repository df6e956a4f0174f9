import { useNavigation } from "@react-navigation/native";
import { Carousel } from "../../../components/carousel";
import { GymCard, type GymCardGym } from "../../../components/gymCard";
import { AsyncRail, useRailQuery } from "../../../components/rail";
import { graphql } from "../../../graphql";
import { NEARBY_MILES, useGeoLocation } from "../../../hooks/useGeoLocation";
import { generateGoToRoute } from "../../../utilities/navigation";

const gymsQuery = graphql(
  `
    query ExploreGymsPreview_gymsQuery($input: GymsFeedInput!) {
      gymsFeed(input: $input) {
        gyms { ...GymCard }
      }
    }
  `,
  [GymCard.fragments.gym],
);

const { gap, height, width } = GymCard.DIMENSIONS.horizontal;

const renderItem = ({ item }: { item: GymCardGym }) => <GymCard {...item} />;

export const PopularVenues = () => {
  const { latitude: lat, longitude: long } = useGeoLocation(NEARBY_MILES);
  const navigation = useNavigation();
  const { feed, ...state } = useRailQuery(gymsQuery, {
    getFeed: ({ gymsFeed }) => gymsFeed,
    input: {
      first: 15,
      isOpen: true,
      lat,
      long,
      orderBy: { direction: "DESC", field: "ratingTotal" },
      withinDistance: 5,
    },
  });
  const gyms = feed?.gyms ?? [];
  return (
    <AsyncRail
      {...state}
      height={height}
      isEmpty={!gyms.length}
      onPressViewMore={generateGoToRoute({ navigation, routeName: "Venues" })}
      title="Popular Venues Nearby"
    >
      <Carousel data={gyms} itemWidth={width + gap} renderItem={renderItem} />
    </AsyncRail>
  );
};
