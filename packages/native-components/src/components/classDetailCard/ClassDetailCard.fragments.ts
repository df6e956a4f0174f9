import { graphql, type ResultOf } from "../../graphql";

export const fragments = {
  classDetail: graphql(`
    fragment ClassDetailCard on ClassDetail {
      id
      activity { id name }
      description
      instructor { id user { id photo } }
      isActive
      name
      photo
    }
  `),
};

export type ClassDetailCardClass = ResultOf<typeof fragments.classDetail>;
