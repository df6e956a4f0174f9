/*
 * Shows a carousel of either live streams or in-person classes, depending on `isInPerson`. The
 * flag selects the requested format and time range, the list that is shown and the kind of events
 * that "view more" opens. Cancelled classes and ended streams are removed after loading, and the
 * remaining list also decides whether the section is empty.
 */
import { useNavigation } from "@react-navigation/native";
import { Carousel } from "../../../components/carousel";
import { LiveStream, type LiveStreamClass } from "../../../components/liveStream";
import { Pill } from "../../../components/pill";
import { AsyncRail, useRailQuery } from "../../../components/rail";
import { graphql, type VariablesOf } from "../../../graphql";
import { goForward } from "../../../utilities/navigation";
import { getUpcomingRange, SOONEST_FIRST } from "../../../utilities/times";
import { cardStyle, getEventsParams, type SearchOrigin } from "./rails.utils";
import { useUnstartedClasses } from "./useUnstartedClasses";

const classesQuery = graphql(
  `
    query ExploreLiveStreams_classesFeedQuery($input: ClassesFeedInput!) {
      classesFeed(input: $input) {
        classes { id isCancelled liveStreamEndTime ...LiveStream }
      }
    }
  `,
  [LiveStream.fragments.class],
);

type LiveStreamsProps = {
  /** Whether to show the instructors' in-person classes of the coming week instead of live streams. */
  isInPerson?: boolean;
  /** Filters of this section. For everything else, the defaults apply. */
  filters?: VariablesOf<typeof classesQuery>["input"];
  /**
   * Leaves out the handler for "view more", so `AsyncRail` gets undefined instead.
   */
  shouldHideViewMore?: boolean;
  showBetaTag?: boolean;
  searchOrigin: SearchOrigin;
  title?: string;
};

/**
 * Defined outside the component, so the carousel gets the same function on each render.
 */
const renderItem = ({ item }: { item: LiveStreamClass }) => <LiveStream {...item} style={cardStyle} />;

/** Shows classes that start soon, and live streams that are in progress. */
export const LiveStreams = ({
  filters,
  isInPerson = false,
  shouldHideViewMore = false,
  showBetaTag = false,
  searchOrigin: { lat, long, now },
  title = "Upcoming Livestreams",
}: LiveStreamsProps) => {
  const navigation = useNavigation();
  // Live streams are requested from 3 hours ago to 2 days ahead, because one that has already
  // started can still be watched. In-person classes are requested from now to 7 days ahead.
  // `filters` comes last and can override any of these values, including the time range.
  const { feed, ...state } = useRailQuery(classesQuery, {
    getFeed: ({ classesFeed }) => classesFeed,
    input: {
      excludeLowRatedInstructors: true,
      first: 25,
      includeFormats: [isInPerson ? "IN_PERSON" : "LIVE_STREAM"],
      isOver: false,
      lat,
      long,
      orderBy: SOONEST_FIRST,
      startTimeRange: getUpcomingRange(
        isInPerson ? { days: 7, hoursAgo: 0, now } : { days: 2, hoursAgo: 3, now },
      ),
      type: "CLASS",
      ...filters,
    },
  });
  // `== null` matches both null and undefined, so a stream stays in the list as long as it has no
  // end time.
  const openClasses = (feed?.classes ?? []).filter(
    ({ isCancelled, liveStreamEndTime }) => !isCancelled && liveStreamEndTime == null,
  );
  // Hooks have to run on every render, so this one is called for live streams too, although its
  // result is used only for in-person classes.
  const nextClasses = useUnstartedClasses(openClasses);
  const classes = isInPerson ? nextClasses : openClasses;
  const goToClasses = () => {
    // Passes on the classes after filtering, which are the ones in the carousel.
    const params = getEventsParams(isInPerson ? "inPerson" : "virtual", classes);
    goForward({ navigation, params, routeName: "Events" });
  };
  return (
    <AsyncRail
      {...state}
      badge={showBetaTag && <Pill color="BLUE">BETA</Pill>}
      height={LiveStream.DIMENSIONS.height}
      isEmpty={!classes.length}
      onPressViewMore={shouldHideViewMore ? undefined : goToClasses}
      title={title}
    >
      <Carousel
        data={classes}
        itemWidth={LiveStream.PHOTO_SIZE + cardStyle.marginRight}
        renderItem={renderItem}
      />
    </AsyncRail>
  );
};
