/*
 * Defines the query for the class search and the type of one class in its result.
 */
import { ClassCard } from "../../components/classCard";
import { graphql, type ResultOf } from "../../graphql";

export const classesQuery = graphql(
  `
    query Events_classesFeed($input: ClassesFeedInput!) {
      classesFeed(input: $input) {
        classes {
          id
          videos { id thumbnailURL(type: JPG) }
          ...ClassCard
        }
        total
      }
    }
  `,
  [ClassCard.fragments.class],
);

/**
 * Both the feed and its list can be null, so each is unwrapped before `[0]`.
 */
export type FoundClass = NonNullable<NonNullable<ResultOf<typeof classesQuery>["classesFeed"]>["classes"]>[0];
