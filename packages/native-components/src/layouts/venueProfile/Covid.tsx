/*
 * Shows a titled notice with the venue's own notes, or a general text in their place, and renders
 * nothing while the venue is open.
 */
import { Text } from "../../components/text";
import { graphql, type ResultOf } from "../../graphql";
import { Section } from "./Section";

const fragments = { gym: graphql(`fragment Covid on Gym2 { id isOpen isOpenNotes }`) };

type CovidGym = ResultOf<typeof fragments.gym>;

/**
 * Used when the notes are null and also when they are an empty string, since `||` skips both.
 */
const DEFAULT_NOTES =
  "This facility is currently open for business, but is restricting class sizes to no more than 20 people. To reserve a spot, book in the Quorvale app.";

/** The notice of a venue that is closed to members because of COVID-19. */
const CovidView = ({ isOpen, isOpenNotes }: CovidGym) =>
  isOpen ? null : (
    <Section title="COVID-19 Notice">
      <Text>{isOpenNotes || DEFAULT_NOTES}</Text>
    </Section>
  );

export const Covid = Object.assign(CovidView, { fragments });
