import { ClassCard } from "../../../components/classCard";
import { graphql } from "../../../graphql";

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
