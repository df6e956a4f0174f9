/*
 * Asks for `id` and `status` in addition to the fields that `ClassInstanceCard` declares for
 * itself.
 */
import { ClassInstanceCard } from "../../components/classInstanceCard";
import { graphql } from "../../graphql";

export const recentClassesQuery = graphql(
  `
  query InstructorRecentClasses_classesFeed($input: ClassesFeedInput!) {
    classesFeed(input: $input) {
      classes { id status ...ClassInstanceCard }
    }
  }
`,
  [ClassInstanceCard.fragments.class],
);
