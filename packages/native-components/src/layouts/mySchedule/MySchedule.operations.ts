import { ClassCard } from "../../components/classCard";
import { graphql } from "../../graphql";

export const scheduledClassesQuery = graphql(
  `
    query MySchedule_scheduledClassesFeed($input: ClassesFeedInput!) {
      classesFeed(input: $input) {
        classes { ...ClassCard endTime isAttending }
        total
      }
    }
  `,
  [ClassCard.fragments.class],
);

export const savedClassesQuery = graphql(
  `
    query MySchedule_savedClassesFeed($input: ClassesFeedInput!) {
      classesFeed(input: $input) {
        classes { ...ClassCard isStarred }
        total
      }
    }
  `,
  [ClassCard.fragments.class],
);

export const recentClassesQuery = graphql(
  `
    query MySchedule_recentClassesFeed($input: ClassesFeedInput!) {
      classesFeed(input: $input) {
        classes { ...ClassCard }
        total
      }
    }
  `,
  [ClassCard.fragments.class],
);
