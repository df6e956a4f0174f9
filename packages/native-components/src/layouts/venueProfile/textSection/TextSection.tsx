import { TextSection as Texts } from "../../../components/textSection";
import { Section } from "../section";

type TextSectionProps = { description?: string | null; title: string };

/** What the venue says about itself, under a title. */
export const TextSection = ({ description, title }: TextSectionProps) =>
  description?.trim() ? (
    <Section>
      <Texts description={description} title={title} />
    </Section>
  ) : null;
