/*
 * Defines the user fields that a row needs and derives their type.
 */
import { graphql, type ResultOf } from "../../graphql";

export const fragments = {
  user: graphql(`
    fragment ClassViewerItem on User { id firstname lastname photo }
  `),
};

export type ClassViewerItemUser = ResultOf<typeof fragments.user>;
