import { graphql, type ResultOf } from "../../graphql";
import { ClassCard } from "../classCard";
import { RatingText } from "../ratingText";
import { fragments as actionBar } from "./actionBar/ActionBar.fragments";

const imageSlider = graphql(
  `
    fragment FeedItem_ImageSlider on Checkin {
      gym { id backgroundImages city distance name totalCheckins ...RatingTextGym }
      photos
    }
  `,
  [RatingText.fragments.gym],
);

const checkin = graphql(
  `
    fragment CheckinFeedItem on Checkin {
      id
      activities { id icon name }
      class { id endTime name startTime type }
      comment
      enteredTime
      mood { id emoji name }
      privacy
      taggedUsers { id firstname lastname }
      user { id firstname isPrivate lastname photo }
      ...FeedItem_ImageSlider
    }
  `,
  [imageSlider],
);

const share = graphql(
  `
    fragment ShareFeedItem on Share {
      id
      class { id endTime isActive isCancelled ...ClassCard }
      comment
      sharer { id firstname isPrivate lastname photo }
    }
  `,
  [ClassCard.fragments.class],
);

export const fragments = {
  /** An entry of the feed: a visit to a venue, or a class that a member shared. */
  feed: graphql(
    `
      fragment FeedItem on FeedItem {
        createdTime
        checkin { ...CheckinFeedItem }
        share { ...ShareFeedItem }
        ...FeedItem_comments
        ...FeedItem_highFives
      }
    `,
    [actionBar.comments, actionBar.highFives, checkin, share],
  ),
};

export type FeedEntry = ResultOf<typeof fragments.feed>;
export type FeedComment = NonNullable<FeedEntry["comments"]>[number];
export type FeedCheckin = ResultOf<typeof checkin>;
export type FeedShare = ResultOf<typeof share>;
export type FeedPerson = NonNullable<FeedCheckin["user"]>;
export type FeedPictures = ResultOf<typeof imageSlider>;
