import { ClassInstanceCard } from "../../components/classInstanceCard";
import { graphql } from "../../graphql";

export const classesQuery = graphql(
  `
  query InstructorSchedule_classesFeed($input: ClassesFeedInput!) {
    classesFeed(input: $input) {
      classes { id isCancelled status ...ClassInstanceCard }
    }
  }
`,
  [ClassInstanceCard.fragments.class],
);

export const classAddedSubscription = graphql(`
  subscription InstructorSchedule_classAdded { classAdded { id } }
`);
