import { StyleSheet } from "react-native";
import { Text } from "../../../components/text";
import { SCREEN_PADDING } from "../../../utilities/platform";
import { Section } from "../section";
import type { CovidGym } from "./Covid.fragments";

const USUAL_NOTES =
  "This facility is currently open for business, but is restricting class sizes to no more than 20 people. To reserve a spot, book in the Quorvale app.";

const styles = StyleSheet.create({
  notes: { fontSize: 14, marginTop: 20 },
  section: { paddingBottom: 26, paddingHorizontal: SCREEN_PADDING, paddingTop: 17 },
  title: { fontSize: 18 },
});

/** Why the venue is closed to members. */
export const Covid = ({ isOpen, isOpenNotes }: CovidGym) =>
  isOpen ? null : (
    <Section style={styles.section}>
      <Text role="heading" style={styles.title}>
        COVID-19 Notice
      </Text>
      <Text style={styles.notes}>{isOpenNotes || USUAL_NOTES}</Text>
    </Section>
  );
