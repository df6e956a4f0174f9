import { TextSection } from "../../components/textSection";
import { Section } from "./Section";

type VenueTextSectionProps = { description?: string | null; title: string };

/** What the venue says about itself, under a title. */
export const VenueTextSection = ({ description, title }: VenueTextSectionProps) =>
  description?.trim() ? (
    <Section>
      <TextSection description={description} title={title} />
    </Section>
  ) : null;
