/*
 * Declares the gym's opening status, notes and schedule link, with their type.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  gym: graphql(`fragment OpenForBusiness on Gym { id isOpen isOpenNotes scheduleURL }`),
};

export type OpenForBusinessGym = ResultOf<typeof fragments.gym>;
