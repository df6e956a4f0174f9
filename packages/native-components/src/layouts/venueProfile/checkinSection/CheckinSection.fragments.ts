/*
 * Declares the ID and open state that the check-in section needs.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = { gym: graphql(`fragment CheckinSection on Gym2 { id isOpen }`) };

export type CheckinSectionGym = ResultOf<typeof fragments.gym>;
