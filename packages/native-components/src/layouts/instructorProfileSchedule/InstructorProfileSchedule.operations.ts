/*
 * The two queries of the schedule screen. The first turns a `urlSlug` into the instructor's id and
 * name, and the second needs that id in its input.
 */
import { ClassCard } from "../../components/classCard";
import { graphql } from "../../graphql";

export const instructorQuery = graphql(`
  query InstructorProfileSchedule_instructorByUrlSlugQuery($input: InstructorByUrlSlugInput!) {
    instructorByUrlSlug(input: $input) { id user { id firstname } }
  }
`);

export const classesQuery = graphql(
  `
    query InstructorProfileSchedule_classesFeed($input: ClassesFeedInput!) {
      classesFeed(input: $input) { classes { ...ClassCardWithoutGym } }
    }
  `,
  [ClassCard.fragments.classWithoutGym],
);
