/*
 * Asks for a page of instructors with the fields that `InstructorCard` declares for itself, plus
 * the rating and the total.
 */
import { InstructorCard } from "../../components/instructorCard";
import { graphql } from "../../graphql";

export const instructorsQuery = graphql(
  `
    query Instructors_instructorsQuery($input: InstructorsFeedInput!) {
      instructorsFeed(input: $input) {
        instructors { adminRating ...InstructorCard }
        total
      }
    }
  `,
  [InstructorCard.fragments.instructor],
);
