/*
 * Imitates the venue page while its data is loading: the photo, the header, the key information
 * and three text sections. It reuses the page's styles, header and section frame, so those parts
 * follow changes to the real page, while the sizes of the boxes are set here by hand. No venue is
 * needed, and the header is rendered without any data.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { LoadingBox } from "../../components/loadingBox";
import { TextSection } from "../../components/textSection";
import { useThemeStyles } from "../../hooks/useTheme";
import { SCREEN_PADDING } from "../../utilities/platform";
import { Header } from "./header/Header";
import { ImageSlider } from "./imageSlider";
import { Section } from "./Section";
import { stylesheets as pageStylesheets } from "./VenueProfile.styles";

/**
 * The photo takes its height from the slider, so the content below doesn't jump when the real
 * photos replace it. The padding of `keyInfo` repeats that of the real block and has to be changed
 * together with it.
 */
const styles = StyleSheet.create({
  keyInfo: { paddingHorizontal: SCREEN_PADDING, paddingVertical: 20 },
  line: { height: 10, marginBottom: 9 },
  name: { height: 17, marginBottom: 19, marginTop: 5, width: 242 },
  photo: { borderRadius: 0, height: ImageSlider.HEIGHT },
  row: { flexDirection: "row", gap: 15 },
  visits: { height: 10, marginBottom: 14, width: 196 },
});

/**
 * Only used as keys. The number of entries sets the number of text sections.
 */
const TEXTS = ["description", "instructions", "advice"];

/** The placeholder while the venue is loading, with boxes in the shape of the page. */
export const Skeleton = () => {
  // The page's own stylesheet supplies the background and the column, so the placeholder has the
  // same width limit in browsers as the loaded page.
  const themed = useThemeStyles(pageStylesheets);
  return (
    <ScrollView
      aria-busy
      aria-label="Loading"
      role="group"
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={themed("page")}
    >
      <View style={pageStylesheets.main.column}>
        <LoadingBox style={styles.photo} />
        <Header />
        <View style={styles.keyInfo}>
          <LoadingBox style={styles.name} />
          <View style={styles.row}>
            <LoadingBox style={[styles.line, { width: 76 }]} />
            <LoadingBox style={[styles.line, { width: 122 }]} />
          </View>
          <LoadingBox style={[styles.line, { width: 96 }]} />
          <LoadingBox style={[styles.line, { width: 136 }]} />
          <LoadingBox style={styles.visits} />
        </View>
        {TEXTS.map((text) => (
          <Section key={text}>
            <TextSection isLoading />
          </Section>
        ))}
      </View>
    </ScrollView>
  );
};
