import { ClassInstanceCard } from "../../components/classInstanceCard";
import { ClassReviewDetailItem } from "../../components/classReviewDetailItem";
import { ClassViewerItem } from "../../components/classViewerItem";
import { TipDetailItem } from "../../components/tipDetailItem";
import { graphql, type ResultOf } from "../../graphql";

export const classQuery = graphql(
  `
  query InstructorLiveStreamCompleted_class($input: ClassInput!) {
    class(input: $input) {
      id
      instructor2 { id }
      isActive
      isVideoUploaded
      format
      rating
      ...ClassInstanceCard
    }
  }
`,
  [ClassInstanceCard.fragments.class],
);
export type CompletedClass = NonNullable<ResultOf<typeof classQuery>["class"]>;

export const classScheduledAttendeesQuery = graphql(
  `
  query InstructorLiveStreamCompleted_classScheduledAttendeesFeed($input: ClassScheduledAttendeesFeedInput!) {
    classScheduledAttendeesFeed(input: $input) {
      scheduledAttendees { id user { ...ClassViewerItem } }
      total
    }
  }
`,
  [ClassViewerItem.fragments.user],
);

export const classViewersQuery = graphql(
  `
  query InstructorLiveStreamCompleted_classViewersFeed($input: ClassViewersFeedInput!) {
    classViewersFeed(input: $input) {
      total
      viewers { id user { ...ClassViewerItem } }
    }
  }
`,
  [ClassViewerItem.fragments.user],
);

export const tipsFeedQuery = graphql(
  `
  query InstructorLiveStreamCompleted_tipsFeed($input: TipsFeedInput!) {
    tipsFeed(input: $input) { tips { id ...TipDetailItem } total }
  }
`,
  [TipDetailItem.fragments.tip],
);

export const classReviewsFeedQuery = graphql(
  `
  query InstructorLiveStreamCompleted_classReviewsFeed($input: ClassReviewsFeedInput!) {
    classReviewsFeed(input: $input) { classReviews { id ...ClassReviewDetailItem } total }
  }
`,
  [ClassReviewDetailItem.fragments.classReview],
);
