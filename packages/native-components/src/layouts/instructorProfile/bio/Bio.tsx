import { TextSection } from "../../../components/textSection";
import { Section } from "../page";
import type { BioInstructor } from "./Bio.fragments";

/** What instructors say about themselves. */
export const Bio = ({ bio }: BioInstructor) =>
  bio?.trim() ? (
    <Section>
      <TextSection description={bio} title="Instructor Bio" />
    </Section>
  ) : null;
