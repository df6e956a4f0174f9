import { View } from "react-native";
import { LoadingBox } from "../../../components/loadingBox";
import { Page, Section } from "../page";
import { styles } from "./Skeleton.styles";

/** Stands in place of the page while it loads. */
export const Skeleton = () => (
  <Page>
    <View aria-busy aria-label="Loading">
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
