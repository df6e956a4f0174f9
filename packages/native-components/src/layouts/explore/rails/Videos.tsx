import { useNavigation } from "@react-navigation/native";
import { Carousel } from "../../../components/carousel";
import { Rail } from "../../../components/rail";
import { VideoCard, type VideoCardClass } from "../../../components/videoCard";
import { graphql, type VariablesOf } from "../../../graphql";
import { generateGoToRoute } from "../../../utilities/navigation";
import { cardStyle } from "./rails.utils";
import { useRailQuery } from "./useRailQuery";

const classesQuery = graphql(
  `
    query Explore_Videos_classesFeedQuery($input: ClassesFeedInput!) {
      classesFeed(input: $input) {
        classes { id isActive ...VideoCard }
      }
    }
  `,
  [VideoCard.fragments.class],
);

type VideosProps = {
  /** Further filters, or another order. */
  filters?: VariablesOf<typeof classesQuery>["input"];
  title?: string;
};

const recordings = {
  format: "onDemand",
  isDateHidden: true,
  isFormatHidden: true,
  isFormatOn: true,
  isOpenGymHidden: true,
  isTimeHidden: true,
} as const;

const renderItem = ({ item }: { item: VideoCardClass }) => <VideoCard {...item} style={cardStyle} />;

/** Live streams that were recorded. */
export const Videos = ({ filters, title = "Recent Livestreams" }: VideosProps) => {
  const navigation = useNavigation();
  const data = useRailQuery(classesQuery, {
    input: {
      excludeLowRatedInstructors: true,
      first: 25,
      includeFormats: ["LIVE_STREAM"],
      isOver: true,
      isVideo: true,
      isVideoUploaded: false,
      orderBy: { direction: "DESC", field: "startTime" },
      type: "CLASS",
      ...filters,
    },
  });
  const classes = (data?.classesFeed?.classes ?? []).filter(({ isActive }) => isActive !== false);
  if (!classes.length) return null;
  return (
    <Rail
      onPressViewMore={generateGoToRoute({ navigation, params: recordings, routeName: "Events" })}
      title={title}
    >
      <Carousel
        data={classes}
        itemWidth={VideoCard.IMAGE_WIDTH + cardStyle.marginRight}
        renderItem={renderItem}
      />
    </Rail>
  );
};
