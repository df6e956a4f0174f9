import { graphql, type ResultOf } from "../../../graphql";

export const moodsQuery = graphql(`
  query VenueProfileMoods_Moods($checkinsInput: MoodCheckinsTotalInput!, $input: MoodsInput!) {
    moods(input: $input) { id emoji totalCheckins(input: $checkinsInput) }
  }
`);

export type VenueMood = NonNullable<ResultOf<typeof moodsQuery>["moods"]>[number];
