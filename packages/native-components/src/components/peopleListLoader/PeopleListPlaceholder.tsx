import { StyleSheet, View } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";
import { PeopleListLoader } from "./PeopleListLoader";

const styles = StyleSheet.create({ rows: { paddingHorizontal: SCREEN_PADDING } });

/** A placeholder for a list of people, or of notifications about them, while it loads. */
export const PeopleListPlaceholder = () => (
  <View style={styles.rows}>
    {[1, 2, 3, 4, 5, 6].map((row) => (
      <PeopleListLoader key={row} />
    ))}
  </View>
);
