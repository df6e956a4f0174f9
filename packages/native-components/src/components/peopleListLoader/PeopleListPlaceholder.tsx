import { StyleSheet, View } from "react-native";
import { SCREEN_PADDING } from "../../utilities/platform";
import { PeopleListLoader } from "./PeopleListLoader";

const styles = StyleSheet.create({ rows: { paddingHorizontal: SCREEN_PADDING } });

/** Stands in place of a list of people, or of what they did, while it is loading. */
export const PeopleListPlaceholder = () => (
  <View style={styles.rows}>
    {[1, 2, 3, 4, 5, 6].map((row) => (
      <PeopleListLoader key={row} />
    ))}
  </View>
);
