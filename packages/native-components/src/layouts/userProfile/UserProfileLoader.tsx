/*
 * Draws a still picture of the profile page from gray boxes: the member's details and entries in
 * the first section, gym cards in the second, with full-width dividers after each. It needs no
 * props or data, so it can render before anything has arrived. Scrolling is off, and assistive
 * technology gets one busy group labeled as loading instead of a series of empty boxes.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { LoadingBox } from "../../components/loadingBox";
import { SCREEN_PADDING } from "../../utilities/platform";

/**
 * The corner radius is derived from this as well: half of 57 is 28.5, which turns the square box
 * into a circle.
 */
const PHOTO_SIZE = 57;

/**
 * Two gym cards need 2 × 240 + 10 = 490 points, more than a phone in portrait usually has, so
 * `cards` cuts off what doesn't fit. The divider has a radius of 0 because it runs from edge to
 * edge.
 */
const styles = StyleSheet.create({
  bar: { height: 12, width: 120 },
  bars: { flexDirection: "row", gap: 16 },
  button: { borderRadius: 17, height: 34, width: 100 },
  card: { gap: 8 },
  cards: { flexDirection: "row", gap: 10, overflow: "hidden" },
  city: { height: 16, width: 110 },
  divider: { borderRadius: 0, height: 12, width: "100%" },
  entryPhoto: { height: 80, width: 108 },
  gymPhoto: { height: 120, width: 240 },
  gymPlace: { height: 20, width: 156 },
  gymTag: { height: 20, width: 33 },
  name: { height: 16, width: 90 },
  photo: { borderRadius: PHOTO_SIZE / 2, height: PHOTO_SIZE, width: PHOTO_SIZE },
  section: { gap: 14, padding: SCREEN_PADDING },
  shortBar: { height: 12, width: 80 },
  title: { height: 18, width: 89 },
});

/**
 * Sets how often the rows of bars, the entry cards and the gym cards repeat, so a third item would
 * lengthen all three. The values only serve as React keys and must be unique.
 */
const CARDS = [1, 2];

/** The placeholder while the profile is loading, with boxes in the shape of the page. */
export const UserProfileLoader = () => (
  <ScrollView
    aria-busy
    aria-label="Loading"
    role="group"
    scrollEnabled={false}
    showsVerticalScrollIndicator={false}
  >
    <View style={styles.section}>
      <View style={styles.bars}>
        <LoadingBox style={styles.photo} />
        <View style={styles.card}>
          <LoadingBox style={styles.name} />
          <LoadingBox style={styles.city} />
        </View>
      </View>
      <LoadingBox style={styles.bar} />
      {CARDS.map((row) => (
        <View key={row} style={styles.bars}>
          <LoadingBox style={styles.shortBar} />
          <LoadingBox style={styles.shortBar} />
        </View>
      ))}
      <LoadingBox style={styles.button} />
      <LoadingBox style={styles.shortBar} />
      <View style={styles.cards}>
        {CARDS.map((card) => (
          <View key={card} style={styles.card}>
            <LoadingBox style={styles.entryPhoto} />
            <LoadingBox style={styles.shortBar} />
            <LoadingBox style={styles.shortBar} />
          </View>
        ))}
      </View>
    </View>
    <LoadingBox style={styles.divider} />
    <View style={styles.section}>
      <LoadingBox style={styles.title} />
      <View style={styles.cards}>
        {CARDS.map((card) => (
          <View key={card} style={styles.card}>
            <LoadingBox style={styles.gymPhoto} />
            <LoadingBox style={styles.title} />
            <LoadingBox style={styles.bar} />
            <LoadingBox style={styles.shortBar} />
            <View style={styles.bars}>
              <LoadingBox style={styles.gymTag} />
              <LoadingBox style={styles.gymPlace} />
            </View>
          </View>
        ))}
      </View>
    </View>
    <LoadingBox style={styles.divider} />
  </ScrollView>
);
