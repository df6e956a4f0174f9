import { graphql } from "../../graphql";
import { MyVideoCard } from "./myVideoCard";

export const livestreamClassesQuery = graphql(
  `
  query InstructorMySchedule_livestreamClassesFeed($input: ClassesFeedInput!) {
    classesFeed(input: $input) { classes { id isActive ...MyVideoCard } }
  }
`,
  [MyVideoCard.fragments.class],
);

export const uploadedClassesQuery = graphql(
  `
  query InstructorMySchedule_uploadedClassesFeed($input: ClassesFeedInput!) {
    classesFeed(input: $input) { classes { id isActive ...MyVideoCard } }
  }
`,
  [MyVideoCard.fragments.class],
);

export const inPersonClassesQuery = graphql(
  `
  query InstructorMySchedule_inPersonClassesFeed($input: ClassesFeedInput!) {
    classesFeed(input: $input) { classes { id isActive ...MyVideoCard } }
  }
`,
  [MyVideoCard.fragments.class],
);
