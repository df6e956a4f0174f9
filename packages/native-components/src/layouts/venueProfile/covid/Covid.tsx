/*
 * Shows a notice unless isOpen is true, so null shows it just as false does. Null and empty notes
 * are both replaced by a fixed text.
 */
import { Text } from "../../../components/text";
import { Section } from "../section";
import type { CovidGym } from "./Covid.fragments";

const DEFAULT_NOTES =
  "This facility is currently open for business, but is restricting class sizes to no more than 20 people. To reserve a spot, book in the Quorvale app.";

/** Why the venue is closed to members. */
export const Covid = ({ isOpen, isOpenNotes }: CovidGym) =>
  isOpen ? null : (
    <Section title="COVID-19 Notice">
      <Text>{isOpenNotes || DEFAULT_NOTES}</Text>
    </Section>
  );
