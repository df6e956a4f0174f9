import { Carousel } from "../../../components/carousel";
import { GymCard, type GymCardGym } from "../../../components/gymCard";
import { AsyncRail, useRailQuery } from "../../../components/rail";
import { graphql } from "../../../graphql";
import { NEARBY_MILES, useGeoLocation } from "../../../hooks/useGeoLocation";

/** Whoever changes the favourites asks for this one again, by its name. */
const gymsQuery = graphql(
  `
    query Explore_MyVenues_gymsQuery($input: GymsFeedInput!) {
      gymsFeed(input: $input) {
        gyms { ...GymCard }
      }
    }
  `,
  [GymCard.fragments.gym],
);

const { gap, height, width } = GymCard.DIMENSIONS.compact;

const renderItem = ({ item }: { item: GymCardGym }) => <GymCard {...item} mode="compact" />;

/** The open ones among the member's favourite venues. */
export const MyVenues = () => {
  const { latitude: lat, longitude: long } = useGeoLocation(NEARBY_MILES);
  const { feed, ...state } = useRailQuery(gymsQuery, {
    getFeed: ({ gymsFeed }) => gymsFeed,
    input: { first: 15, isFavorite: true, isOpen: true, lat, long, withinDistance: 50 },
  });
  // One whose heart was put out stays in the list until it has been asked for again.
  const gyms = (feed?.gyms ?? []).filter(({ isFavorite }) => isFavorite !== false);
  return (
    <AsyncRail {...state} height={height} isEmpty={!gyms.length} title="My Venues">
      <Carousel data={gyms} itemWidth={width + gap} renderItem={renderItem} />
    </AsyncRail>
  );
};
