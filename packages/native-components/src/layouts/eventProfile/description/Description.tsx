/*
 * Shows the description under a heading, or nothing at all if it is missing, empty or only spaces.
 */
import { TextSection } from "../../../components/textSection";
import { Section } from "../section";
import type { DescriptionClass } from "./Description.fragments";

export const Description = ({ description }: DescriptionClass) =>
  description?.trim() ? (
    <Section>
      <TextSection description={description} title="About this class" />
    </Section>
  ) : null;
