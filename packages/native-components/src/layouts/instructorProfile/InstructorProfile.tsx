import { Bio } from "./Bio";
import { Classes } from "./classes";
import type { InstructorProfileInstructor } from "./InstructorProfile.operations";
import { KeyInfo } from "./keyInfo";
import { Page } from "./Page";

/** An instructor's profile as members see it. */
export const InstructorProfile = (instructor: InstructorProfileInstructor) => (
  <Page>
    <KeyInfo {...instructor} />
    <Bio {...instructor} />
    <Classes {...instructor} />
  </Page>
);
