/*
 * Declares what the header needs for its favorite button.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = { gym: graphql(`fragment Header on Gym2 { id isFavorite }`) };

export type HeaderGym = ResultOf<typeof fragments.gym>;
