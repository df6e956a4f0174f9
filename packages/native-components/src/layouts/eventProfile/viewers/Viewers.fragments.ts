/*
 * Declares the class and instructor ids that the viewers component requires.
 */
import { graphql, type ResultOf } from "../../../graphql";

export const fragments = {
  class: graphql(`fragment EventProfile_Viewers on Class { id instructor2 { id } }`),
};

export type ViewersClass = ResultOf<typeof fragments.class>;
