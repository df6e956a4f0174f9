import { graphql, type ResultOf } from "../../../graphql";

export const fragments = { gym: graphql(`fragment LeaveReview on Gym2 { id hasReviewed }`) };

export type LeaveReviewGym = ResultOf<typeof fragments.gym>;
