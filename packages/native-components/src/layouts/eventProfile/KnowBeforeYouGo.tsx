/*
 * Renders the gym's notes as a titled section, or nothing when they are null, empty or only
 * whitespace.
 */
import { TextSection } from "../../components/textSection";
import { graphql, type ResultOf } from "../../graphql";
import { Section } from "./Section";

const fragments = { gym: graphql(`fragment KnowBeforeYouGo on Gym { id knowBeforeYouGo }`) };

/** Shows what visitors should know about the venue. */
const KnowBeforeYouGoView = ({ knowBeforeYouGo }: ResultOf<typeof fragments.gym>) =>
  knowBeforeYouGo?.trim() ? (
    <Section>
      <TextSection description={knowBeforeYouGo} title="Know before you go" />
    </Section>
  ) : null;

/**
 * Attaches the fragment so that the class query can include it.
 */
export const KnowBeforeYouGo = Object.assign(KnowBeforeYouGoView, { fragments });
