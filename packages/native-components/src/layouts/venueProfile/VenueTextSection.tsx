import { TextSection } from "../../components/textSection";
import { Section } from "./Section";

type VenueTextSectionProps = { description?: string | null; title: string };

/** A section with a title and some text that the venue has written. */
export const VenueTextSection = ({ description, title }: VenueTextSectionProps) =>
  description?.trim() ? (
    <Section>
      <TextSection description={description} title={title} />
    </Section>
  ) : null;
