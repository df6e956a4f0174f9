import { TextSection } from "../../components/textSection";
import { graphql, type ResultOf } from "../../graphql";
import { Section } from "./Page";

const fragments = { instructor: graphql(`fragment InstructorProfile_Bio on Instructor { id bio }`) };

type BioInstructor = ResultOf<typeof fragments.instructor>;

const BioView = ({ bio }: BioInstructor) =>
  bio?.trim() ? (
    <Section>
      <TextSection description={bio} title="Instructor Bio" />
    </Section>
  ) : null;

export const Bio = Object.assign(BioView, { fragments });
