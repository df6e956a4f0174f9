import { graphql, type ResultOf } from "../../graphql";

export const fragments = {
  gymReview: graphql(`
    fragment Review on GymReview {
      id
      comment
      createdTime
      rating
      user { id firstname lastname }
    }
  `),
};

export type GymReview = ResultOf<typeof fragments.gymReview>;
