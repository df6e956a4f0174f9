import { useNavigation } from "@react-navigation/native";
import { Carousel } from "../../../components/carousel";
import { GymCard, type GymCardGym } from "../../../components/gymCard";
import { Rail } from "../../../components/rail";
import { graphql } from "../../../graphql";
import { generateGoToRoute } from "../../../utilities/navigation";
import type { Standpoint } from "./rails.utils";
import { useRailQuery } from "./useRailQuery";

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

const { gap, width } = GymCard.MEASURES.horizontal;

const renderItem = ({ item }: { item: GymCardGym }) => <GymCard {...item} />;

export const PopularVenues = ({ standpoint: { lat, long } }: { standpoint: Standpoint }) => {
  const navigation = useNavigation();
  const data = useRailQuery(gymsQuery, {
    input: {
      first: 15,
      isOpen: true,
      lat,
      long,
      orderBy: { direction: "DESC", field: "ratingTotal" },
      withinDistance: 5,
    },
  });
  const gyms = data?.gymsFeed?.gyms;
  if (!gyms?.length) return null;
  return (
    <Rail
      onPressViewMore={generateGoToRoute({ navigation, routeName: "Venues" })}
      title="Popular Venues Nearby"
    >
      <Carousel data={gyms} itemWidth={width + gap} renderItem={renderItem} />
    </Rail>
  );
};
