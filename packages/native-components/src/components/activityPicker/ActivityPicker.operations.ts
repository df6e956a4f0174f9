import { graphql, type ResultOf } from "../../graphql";

export const activitiesQuery = graphql(`
  query ActivityPicker_activitiesQuery {
    activities { id icon name }
  }
`);

export type Activities = NonNullable<ResultOf<typeof activitiesQuery>["activities"]>;
