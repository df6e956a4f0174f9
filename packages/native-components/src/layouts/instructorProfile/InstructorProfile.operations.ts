import { graphql, type ResultOf } from "../../graphql";
import { Bio } from "./Bio";
import { Classes } from "./classes";
import { KeyInfo } from "./keyInfo";

const instructorFragment = graphql(
  `
    fragment InstructorProfile on Instructor {
      id
      ...InstructorProfile_Bio
      ...InstructorProfile_Classes
      ...InstructorProfile_KeyInfo
    }
  `,
  [Bio.fragments.instructor, Classes.fragments.instructor, KeyInfo.fragments.instructor],
);

export const instructorQuery = graphql(
  `
    query InstructorProfile_instructor($input: InstructorInput!) {
      instructor(input: $input) { ...InstructorProfile }
    }
  `,
  [instructorFragment],
);

export const instructorByUrlSlugQuery = graphql(
  `
    query InstructorProfile_instructorByUrlSlug($input: InstructorByUrlSlugInput!) {
      instructorByUrlSlug(input: $input) { ...InstructorProfile }
    }
  `,
  [instructorFragment],
);

export type InstructorProfileInstructor = ResultOf<typeof instructorFragment>;
