import { Carousel } from "../../../components/carousel";
import { GymCard, type GymCardGym } from "../../../components/gymCard";
import { AsyncRail, useRailQuery } from "../../../components/rail";
import { graphql } from "../../../graphql";
import { NEARBY_MILES, useGeoLocation } from "../../../hooks/useGeoLocation";

/** Another file refetches this query by name when the member changes their favorite venues. */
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

/** Shows the member's favorite venues, except for closed ones. */
export const MyVenues = () => {
  const { latitude: lat, longitude: long } = useGeoLocation(NEARBY_MILES);
  const { feed, ...state } = useRailQuery(gymsQuery, {
    getFeed: ({ gymsFeed }) => gymsFeed,
    input: { first: 15, isFavorite: true, isOpen: true, lat, long, withinDistance: 50 },
  });
  // Hides venues that the member has just removed from their favorites. These venues stay in the data until
  // the next refetch.
  const gyms = (feed?.gyms ?? []).filter(({ isFavorite }) => isFavorite !== false);
  return (
    <AsyncRail {...state} height={height} isEmpty={!gyms.length} title="My Venues">
      <Carousel data={gyms} itemWidth={width + gap} renderItem={renderItem} />
    </AsyncRail>
  );
};
