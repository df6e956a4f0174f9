/*
 * Displays an instructor's schedule as a list of cards grouped under day headers. It loads nothing
 * itself: the sections and the loading and error states come in as props. Those states only matter
 * while there are no sections, because they are part of the list's empty component.
 */
import { SectionList, StyleSheet } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { ClassCard, type ClassCardClass } from "../../components/classCard";
import { InfoScreen } from "../../components/infoScreen";
import { ScreenFrame } from "../../components/screenFrame";
import { SectionHeader } from "../../components/sectionHeader";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import type { Navigation } from "../../utilities/navigation";
import { SCREEN_PADDING } from "../../utilities/platform";
import type { TimeSection } from "../../utilities/times";

type InstructorProfileScheduleProps = {
  /**
   * Without a name, the title is just "Schedule".
   */
  firstname?: string;
  hasFailed: boolean;
  isLoading: boolean;
  navigation: Navigation;
  /**
   * The sections are shown in the given order, so the caller has to sort and group the classes.
   */
  sections: readonly TimeSection<ClassCardClass>[];
  /**
   * Passed on as a parameter of the backup route, so that it opens the profile of the same
   * instructor.
   */
  urlSlug?: string | null;
};

/**
 * `flexGrow` lets the content fill the screen even if the list is empty, which gives the empty
 * component the full height.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 24, marginHorizontal: SCREEN_PADDING },
  content: { flexGrow: 1 },
  day: { marginBottom: SCREEN_PADDING },
});

/**
 * `useBottomInsetStyle` is a hook, although it is called within the JSX. It has to stay where it
 * runs on every render, and not move into a condition or one of the render callbacks.
 */
export const InstructorProfileSchedule = ({
  firstname,
  hasFailed,
  isLoading,
  navigation,
  sections,
  urlSlug,
}: InstructorProfileScheduleProps) => (
  <ScreenFrame
    backupParams={{ urlSlug }}
    backupRouteName="InstructorProfile"
    title={firstname ? `${firstname}'s Schedule` : "Schedule"}
  >
    <SectionList
      contentContainerStyle={[styles.content, useBottomInsetStyle()]}
      ListEmptyComponent={
        <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
          <InfoScreen title="No classes found..." />
        </AsyncContent>
      }
      renderItem={({ item }) => <ClassCard {...item} containerStyle={styles.card} navigation={navigation} />}
      renderSectionHeader={({ section }) => <SectionHeader section={section} style={styles.day} />}
      sections={sections}
      showsVerticalScrollIndicator={false}
    />
  </ScreenFrame>
);
