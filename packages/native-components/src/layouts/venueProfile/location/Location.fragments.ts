import { graphql, type ResultOf } from "../../../graphql";

export const fragments = { gym: graphql(`fragment LocationSection on Gym2 { id phoneNumber }`) };

export type LocationGym = ResultOf<typeof fragments.gym>;
