import { ClassCard } from "../../../components/classCard";
import { LiveStream } from "../../../components/liveStream";
import { VideoCard } from "../../../components/videoCard";
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  instructor: graphql(`
    fragment InstructorProfile_Classes on Instructor { id urlSlug user { id firstname } }
  `),
};

export const happeningSoonQuery = graphql(
  `
    query InstructorProfileHappeningSoon_classesFeed($input: ClassesFeedInput!) {
      classesFeed(input: $input) { classes { ...ClassCardWithoutGym } }
    }
  `,
  [ClassCard.fragments.classWithoutGym],
);

export const inPersonQuery = graphql(
  `
    query InstructorProfile_InPerson_classesFeed($input: ClassesFeedInput!) {
      classesFeed(input: $input) { classes { ...LiveStream } }
    }
  `,
  [LiveStream.fragments.class],
);

export const videosQuery = graphql(
  `
    query InstructorProfile_Videos_classesFeed($input: ClassesFeedInput!) {
      classesFeed(input: $input) { classes { ...VideoCard } }
    }
  `,
  [VideoCard.fragments.class],
);

export type ClassesInstructor = ResultOf<typeof fragments.instructor>;
