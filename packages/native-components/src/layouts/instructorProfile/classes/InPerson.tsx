/*
 * Shows the instructor's upcoming in-person classes as a carousel inside a rail marked as beta.
 */
import { Carousel } from "../../../components/carousel";
import { LiveStream, type LiveStreamClass } from "../../../components/liveStream";
import { Pill } from "../../../components/pill";
import { AsyncRail } from "../../../components/rail";
import { cardStyle } from "./Classes.styles";
import type { ClassRailData } from "./Classes.utils";

/**
 * Defined outside the component so that the carousel gets the same function on every render.
 */
const renderItem = ({ item }: { item: LiveStreamClass }) => <LiveStream {...item} style={cardStyle} />;

export const InPerson = ({ feed, ...state }: ClassRailData<LiveStreamClass>) => {
  const classes = feed?.classes ?? [];
  // `itemWidth` has to include the card's right margin, because that is the distance from one card
  // to the next.
  return (
    <AsyncRail
      {...state}
      badge={<Pill color="BLUE">BETA</Pill>}
      height={LiveStream.DIMENSIONS.height}
      isEmpty={!classes.length}
      title="Upcoming In-Person Classes"
    >
      <Carousel
        data={classes}
        itemWidth={LiveStream.PHOTO_SIZE + cardStyle.marginRight}
        renderItem={renderItem}
      />
    </AsyncRail>
  );
};
