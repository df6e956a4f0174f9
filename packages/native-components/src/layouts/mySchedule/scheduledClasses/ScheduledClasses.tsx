import { SectionList } from "react-native";
import { ClassCard, type ClassCardClass } from "../../../components/classCard";
import { SectionHeader } from "../../../components/sectionHeader";
import { generateKeyExtractor } from "../../../graphql";
import { withTheme } from "../../../hooks/withTheme";
import type { Navigation } from "../../../utilities/navigation";
import type { Theme } from "../../../utilities/theme";
import { EmptyList } from "../EmptyList";
import { styles } from "../MySchedule.styles";
import type { Section } from "./ScheduledClasses.utils";

type ScheduledClassesProps = {
  /** The first answer never came. */
  hasFailed: boolean;
  /** The first answer is still to come. */
  isLoading: boolean;
  isRefreshing: boolean;
  navigation: Navigation;
  onRefresh: () => void;
  sections: readonly Section<ClassCardClass>[];
  theme?: Theme;
};

const ScheduledClassesView = ({
  hasFailed,
  isLoading,
  isRefreshing,
  navigation,
  onRefresh,
  sections,
  theme,
}: ScheduledClassesProps) => (
  <SectionList
    contentContainerStyle={sections.length ? styles.scheduledContent : styles.emptyContent}
    keyExtractor={generateKeyExtractor()}
    ListEmptyComponent={<EmptyList hasFailed={hasFailed} isLoading={isLoading} title="No Activities Added" />}
    onRefresh={onRefresh}
    refreshing={isRefreshing}
    renderItem={({ index, item, section }) => (
      <ClassCard
        {...item}
        containerStyle={[styles.row, index === section.data.length - 1 && styles.rowLast]}
        navigation={navigation}
      />
    )}
    renderSectionHeader={({ section }) => (
      <SectionHeader section={section} style={styles.day} theme={theme} />
    )}
    sections={sections}
    style={styles.list}
  />
);

export const ScheduledClasses = withTheme(ScheduledClassesView);
