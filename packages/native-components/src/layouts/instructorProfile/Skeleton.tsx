import { StyleSheet, View } from "react-native";
import { LoadingBox } from "../../components/loadingBox";
import { SCREEN_PADDING } from "../../utilities/platform";
import { Page, Section } from "./Page";

const styles = StyleSheet.create({
  bio: { alignItems: "center", gap: 18, padding: SCREEN_PADDING, paddingTop: 18 },
  bioText: { alignSelf: "stretch", borderRadius: 6, height: 100 },
  head: { paddingBottom: 30, paddingHorizontal: SCREEN_PADDING, paddingTop: 10 },
  line: { height: 16, width: 90 },
  lineLong: { height: 16, width: 110 },
  lineShort: { height: 16, width: 40 },
  lines: { gap: 4 },
  lowerLine: { height: 18, marginTop: 20, width: 90 },
  moreLine: { height: 14, width: 148 },
  person: { alignItems: "center", flexDirection: "row", gap: 13, marginBottom: 18 },
  photo: { borderRadius: 60, height: 120, width: 120 },
  tag: { height: 30, width: 90 },
  tagShort: { height: 30, width: 70 },
  tags: { flexDirection: "row", gap: 8, marginBottom: 18, overflow: "hidden" },
  wideLine: { borderRadius: 17, height: 15, maxWidth: "100%", width: 300 },
});

/** The placeholder that is shown while the profile loads. */
export const Skeleton = () => (
  <Page>
    <View aria-busy aria-label="Loading" role="group">
      <Section style={styles.head}>
        <View style={styles.person}>
          <LoadingBox style={styles.photo} />
          <View style={styles.lines}>
            <LoadingBox style={styles.line} />
            <LoadingBox style={styles.lineLong} />
            <LoadingBox style={styles.lineShort} />
          </View>
        </View>
        <View style={styles.tags}>
          <LoadingBox style={styles.tag} />
          <LoadingBox style={styles.tagShort} />
          <LoadingBox style={styles.tag} />
          <LoadingBox style={styles.tagShort} />
        </View>
        <LoadingBox style={styles.wideLine} />
        <LoadingBox style={styles.lowerLine} />
      </Section>
      <Section style={styles.bio}>
        <LoadingBox style={styles.bioText} />
        <LoadingBox style={styles.moreLine} />
      </Section>
    </View>
  </Page>
);
