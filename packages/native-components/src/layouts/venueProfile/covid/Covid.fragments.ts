/*
 * Declares the open state and notes that the COVID-19 notice reads.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = { gym: graphql(`fragment Covid on Gym2 { id isOpen isOpenNotes }`) };

export type CovidGym = ResultOf<typeof fragments.gym>;
