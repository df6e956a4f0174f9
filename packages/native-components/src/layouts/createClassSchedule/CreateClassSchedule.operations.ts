/*
 * Defines what the scheduling form reads and writes. The chosen template and place are loaded by
 * their ids, one of two mutations saves the class, and the last query looks for a class whose
 * creation wasn't confirmed.
 */
import { graphql, type ResultOf } from "../../graphql";
import { InPersonRows } from "../classForm";

export const classDetailQuery = graphql(`
  query CreateClassSchedule_classDetail($input: ClassDetailInput!) {
    classDetail(input: $input) {
      id
      description
      equipmentNeeded
      instructor { id user { id photo } }
      name
      photo
      skillLevel
    }
  }
`);
export type Template = NonNullable<ResultOf<typeof classDetailQuery>["classDetail"]>;

/**
 * Includes the fragment that `InPersonRows` declares, so that a field added there is also fetched
 * here.
 */
export const googlePlaceQuery = graphql(
  `
  query CreateClassSchedule_googlePlace($input: GooglePlaceInput!) {
    googlePlace(input: $input) { id ...ClassPlace }
  }
`,
  [InPersonRows.fragments.place],
);

export const createClassMutation = graphql(`
  mutation CreateClassSchedule_createClass($input: CreateClassInput!) {
    createClass(input: $input) { id }
  }
`);

/**
 * The input for a series includes its repeat rules, whereas `createClass` gets the video's
 * visibility instead.
 */
export const createClassScheduleMutation = graphql(`
  mutation CreateClassSchedule_createClassSchedule($input: CreateClassScheduleInput!) {
    createClassSchedule(input: $input) { id }
  }
`);

/**
 * The instructor's classes in a period of time. If the response to a new class is lost, they show whether it
 * was created.
 */
export const ownClassesQuery = graphql(`
  query CreateClassSchedule_ownClasses($input: ClassesFeedInput!) {
    classesFeed(input: $input) {
      classes { id classDetail { id } repeatRule { id } startTime }
    }
  }
`);
