/*
 * Shows one row of past classes as video cards. The caller chooses the title and the target of
 * "view more", so the same component can serve different lists.
 */
import { Carousel } from "../../../components/carousel";
import { AsyncRail } from "../../../components/rail";
import { VideoCard, type VideoCardClass } from "../../../components/videoCard";
import { cardStyle } from "./Classes.styles";
import type { ClassRailData } from "./Classes.utils";

type VideosProps = ClassRailData<VideoCardClass> & { onPressViewMore: () => void; title: string };

const renderItem = ({ item }: { item: VideoCardClass }) => <VideoCard {...item} style={cardStyle} />;

export const Videos = ({ feed, ...rail }: VideosProps) => {
  // A missing feed and a feed whose `classes` is null both count as an empty list.
  const classes = feed?.classes ?? [];
  return (
    <AsyncRail {...rail} height={VideoCard.DIMENSIONS.height} isEmpty={!classes.length}>
      <Carousel
        data={classes}
        itemWidth={VideoCard.IMAGE_WIDTH + cardStyle.marginRight}
        renderItem={renderItem}
      />
    </AsyncRail>
  );
};
