/*
 * Shows the class description in a section, or nothing when it is missing or only whitespace.
 * Trimming serves that check alone; the text is passed on untrimmed.
 */
import { TextSection } from "../../components/textSection";
import { graphql, type ResultOf } from "../../graphql";
import { Section } from "./Section";

const fragments = { class: graphql(`fragment Description on Class { id description }`) };

const DescriptionView = ({ description }: ResultOf<typeof fragments.class>) =>
  description?.trim() ? (
    <Section>
      <TextSection description={description} title="About this class" />
    </Section>
  ) : null;

export const Description = Object.assign(DescriptionView, { fragments });
