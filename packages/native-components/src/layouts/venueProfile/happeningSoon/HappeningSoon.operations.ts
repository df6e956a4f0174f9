/*
 * Queries a feed of classes and spreads the card's fragment, so that each class has the fields its
 * card needs.
 */
import { ClassCard } from "../../../components/classCard";
import { graphql } from "../../../graphql";

export const classesQuery = graphql(
  `
    query VenueProfileHappeningSoon_classesFeed($input: ClassesFeedInput!) {
      classesFeed(input: $input) { classes { ...ClassCard } }
    }
  `,
  [ClassCard.fragments.class],
);
