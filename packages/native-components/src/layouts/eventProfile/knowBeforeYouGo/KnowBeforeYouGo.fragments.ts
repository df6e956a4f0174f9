/*
 * Declares the gym's advice to visitors and derives the component's props.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = { gym: graphql(`fragment KnowBeforeYouGo on Gym { id knowBeforeYouGo }`) };

export type KnowBeforeYouGoGym = ResultOf<typeof fragments.gym>;
