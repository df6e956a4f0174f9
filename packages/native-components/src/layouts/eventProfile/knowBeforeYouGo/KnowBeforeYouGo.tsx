import { TextSection } from "../../../components/textSection";
import { Section } from "../section";
import type { KnowBeforeYouGoGym } from "./KnowBeforeYouGo.fragments";

/** What the venue tells its visitors. */
export const KnowBeforeYouGo = ({ knowBeforeYouGo }: KnowBeforeYouGoGym) =>
  knowBeforeYouGo?.trim() ? (
    <Section>
      <TextSection description={knowBeforeYouGo} title="Know before you go" />
    </Section>
  ) : null;
