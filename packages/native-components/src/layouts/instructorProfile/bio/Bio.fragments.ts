import { graphql, type ResultOf } from "../../../graphql";

export const fragments = { instructor: graphql(`fragment InstructorProfile_Bio on Instructor { id bio }`) };

export type BioInstructor = ResultOf<typeof fragments.instructor>;
