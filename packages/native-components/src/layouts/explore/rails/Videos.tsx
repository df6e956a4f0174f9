import { useNavigation } from "@react-navigation/native";
import { Carousel } from "../../../components/carousel";
import { AsyncRail, useRailQuery } from "../../../components/rail";
import { VideoCard, type VideoCardClass } from "../../../components/videoCard";
import { graphql, type VariablesOf } from "../../../graphql";
import { generateGoToRoute } from "../../../utilities/navigation";
import { cardStyle } from "./rails.utils";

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
  /** The sort order and filters of this section. For everything else, the defaults apply. */
  filters?: VariablesOf<typeof classesQuery>["input"];
  title?: string;
};

const recordingsParams = {
  format: "onDemand",
  isDateHidden: true,
  isFormatHidden: true,
  isFormatOn: true,
  isOpenGymHidden: true,
  isTimeHidden: true,
} as const;

const renderItem = ({ item }: { item: VideoCardClass }) => <VideoCard {...item} style={cardStyle} />;

/** Shows recordings of live streams. */
export const Videos = ({ filters, title = "Recent Livestreams" }: VideosProps) => {
  const navigation = useNavigation();
  const { feed, ...state } = useRailQuery(classesQuery, {
    getFeed: ({ classesFeed }) => classesFeed,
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
  const classes = (feed?.classes ?? []).filter(({ isActive }) => isActive !== false);
  return (
    <AsyncRail
      {...state}
      height={VideoCard.DIMENSIONS.height}
      isEmpty={!classes.length}
      onPressViewMore={generateGoToRoute({ navigation, params: recordingsParams, routeName: "Events" })}
      title={title}
    >
      <Carousel
        data={classes}
        itemWidth={VideoCard.IMAGE_WIDTH + cardStyle.marginRight}
        renderItem={renderItem}
      />
    </AsyncRail>
  );
};
