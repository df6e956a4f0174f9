/*
 * Names the class fields that the description section needs.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = { class: graphql(`fragment Description on Class { id description }`) };

export type DescriptionClass = ResultOf<typeof fragments.class>;
