import { ScrollView, StyleSheet, View } from "react-native";
import { LoadingBox } from "../../components/loadingBox";
import { SCREEN_PADDING } from "../../utilities/platform";

const ROWS = [1, 2, 3, 4, 5, 6, 7, 8];
const AVATAR_SIZE = 40;

const styles = StyleSheet.create({
  avatar: { borderRadius: AVATAR_SIZE / 2, height: AVATAR_SIZE, marginRight: 11, width: AVATAR_SIZE },
  button: { borderRadius: 16, height: 32, marginLeft: "auto", width: 92 },
  divider: { height: 1, marginLeft: SCREEN_PADDING + AVATAR_SIZE + 11 },
  line: { height: 7, marginTop: 7, width: 41 },
  name: { height: 11, width: 111 },
  row: { alignItems: "center", flexDirection: "row", paddingHorizontal: SCREEN_PADDING },
  rows: { gap: 11 },
  title: { height: 16, marginBottom: 34, marginLeft: SCREEN_PADDING, marginTop: 22, width: 132 },
});

/** The placeholder while the visitors are loading, with boxes in the shape of the list. */
export const Skeleton = () => (
  <ScrollView aria-busy aria-label="Loading" role="group" showsVerticalScrollIndicator={false}>
    <LoadingBox style={styles.title} />
    <View style={styles.rows}>
      {ROWS.map((row) => (
        <View key={row} style={styles.rows}>
          <View style={styles.row}>
            <LoadingBox style={styles.avatar} />
            <View>
              <LoadingBox style={styles.name} />
              <LoadingBox style={styles.line} />
            </View>
            <LoadingBox style={styles.button} />
          </View>
          {row < ROWS.length && <LoadingBox style={styles.divider} />}
        </View>
      ))}
    </View>
  </ScrollView>
);
