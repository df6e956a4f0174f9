/*
 * Tells members about a venue's opening state in a section whose title and text depend on
 * `isOpen`. The text is built once and then wrapped in a link or a plain row, depending on whether
 * the venue has a booking URL.
 */
import { StyleSheet, View } from "react-native";
import { assets } from "../../assets";
import { Picture } from "../../components/picture";
import { Text } from "../../components/text";
import { Touchable } from "../../components/touchable";
import { graphql, type ResultOf } from "../../graphql";
import { generateOpenURL } from "../../utilities/device";
import { SCREEN_PADDING } from "../../utilities/platform";
import { getVenueBookingUrl } from "../../utilities/urls";
import { Section } from "./Section";

const fragments = {
  gym: graphql(`fragment OpenForBusiness on Gym { id isOpen isOpenNotes scheduleURL }`),
};

const styles = StyleSheet.create({
  icon: { marginRight: 12 },
  link: { textDecorationLine: "underline" },
  row: { alignItems: "center", flexDirection: "row", marginTop: 12, minHeight: 44 },
  section: { paddingHorizontal: SCREEN_PADDING, paddingVertical: 17 },
  text: { flex: 1 },
  title: { fontSize: 18 },
});

/** Shows the venue's Covid rules, or that it is closed, with a link to the venue's own schedule. */
const OpenForBusinessView = ({ isOpen, isOpenNotes, scheduleURL }: ResultOf<typeof fragments.gym>) => {
  // An unknown state shows nothing, and neither does an open venue without notes. A closed venue
  // is always shown, because the text below has a default for missing or empty notes.
  if (isOpen == null || (isOpen && isOpenNotes == null)) return null;
  const url = getVenueBookingUrl(scheduleURL);
  // The underlined word has no press handler of its own. The whole row is the link, which gives a
  // larger target.
  const notes = (
    <>
      <Picture height={21} source={assets.info} style={styles.icon} width={21} />
      <Text size="footnote" style={styles.text}>
        {isOpen ? isOpenNotes : isOpenNotes || "This venue is currently unavailable to Quorvale members."}
        {url && (
          <>
            {" For latest scheduling information, please visit this facility's website by tapping "}
            <Text size="footnote" style={styles.link}>
              here.
            </Text>
          </>
        )}
      </Text>
    </>
  );
  // The same `url` decides on the sentence about the website and on the touchable row, so the text
  // never offers a link that can't be pressed.
  return (
    <Section style={styles.section}>
      <Text role="heading" style={styles.title}>
        {isOpen ? "Covid 19 Information" : "Currently Closed"}
      </Text>
      {url ? (
        <Touchable accessibilityRole="link" onPress={generateOpenURL({ url })} style={styles.row}>
          {notes}
        </Touchable>
      ) : (
        <View style={styles.row}>{notes}</View>
      )}
    </Section>
  );
};

export const OpenForBusiness = Object.assign(OpenForBusinessView, { fragments });
