/*
 * Renders the venue's next classes as cards, with a placeholder during loading and an error after
 * a failure. The link to the schedule is outside AsyncContent, so it can be used in those states
 * too.
 */
import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";
import { AsyncContent } from "../../../components/asyncContent";
import { ClassCard, type ClassCardClass } from "../../../components/classCard";
import { LoadingBox } from "../../../components/loadingBox";
import { Section } from "../Section";
import { SectionLink } from "../SectionLink";
import { styles } from "./HappeningSoon.styles";

type HappeningSoonProps = {
  /**
   * Already cut to the number to show, as each item gets a card.
   */
  classes: readonly ClassCardClass[];
  goToSchedule: () => void;
  hasFailed: boolean;
  isLoading: boolean;
};

/**
 * Two boxes, as many as the data layer passes on at most, so that the section keeps its height
 * when two cards replace them. They depend on no props and can be created once.
 */
const placeholder = (
  <View style={styles.classes}>
    <LoadingBox style={styles.placeholder} />
    <LoadingBox style={styles.placeholder} />
  </View>
);

/** The venue's next classes, and a link to its full schedule. */
export const HappeningSoon = ({ classes, goToSchedule, hasFailed, isLoading }: HappeningSoonProps) => {
  const navigation = useNavigation();
  // An empty list means that there are no classes only after loading has ended without a failure.
  // Without the first two checks, the placeholder and the error would never appear.
  if (!isLoading && !hasFailed && !classes.length) return null;
  return (
    <Section title="Happening Soon">
      <AsyncContent
        hasFailed={hasFailed}
        isLoading={isLoading}
        isSmall
        placeholder={placeholder}
        style={styles.loadError}
      >
        <View style={styles.classes}>
          {classes.map((item) => (
            <ClassCard {...item} key={item.id} navigation={navigation} />
          ))}
        </View>
      </AsyncContent>
      <SectionLink onPress={goToSchedule} text="View Full Schedule" />
    </Section>
  );
};
