import type { ReactNode } from "react";
import { SectionList, View } from "react-native";
import { AsyncContent } from "../../../components/asyncContent";
import { ClassCard, type ClassCardClass } from "../../../components/classCard";
import { InfoScreen } from "../../../components/infoScreen";
import { SectionHeader } from "../../../components/sectionHeader";
import type { Navigation } from "../../../utilities/navigation";
import type { TimeSection } from "../../../utilities/times";
import { styles } from "../MySchedule.styles";

type ScheduledClassesProps = {
  calendarButton: ReactNode;
  hasFailed: boolean;
  isLoading: boolean;
  isRefreshing: boolean;
  navigation: Navigation;
  onRefresh: () => void;
  sections: readonly TimeSection<ClassCardClass>[];
};

export const ScheduledClasses = ({
  calendarButton,
  hasFailed,
  isLoading,
  isRefreshing,
  navigation,
  onRefresh,
  sections,
}: ScheduledClassesProps) => (
  <SectionList
    contentContainerStyle={sections.length ? null : styles.emptyContent}
    // Fills a tall phone at once. Otherwise, the calendar button below the classes would move down while more
    // classes are rendered. A day with one class counts as three items: a header, the class and a footer.
    initialNumToRender={15}
    ListEmptyComponent={
      <AsyncContent hasFailed={hasFailed} isLoading={isLoading} style={styles.empty}>
        <InfoScreen style={styles.empty} title="No Activities Added" />
      </AsyncContent>
    }
    // If there are neither classes nor a calendar button, there is no footer. Its padding would push up the
    // text of the empty list.
    ListFooterComponent={
      calendarButton || sections.length ? <View style={styles.footer}>{calendarButton}</View> : undefined
    }
    onRefresh={onRefresh}
    refreshing={isRefreshing}
    renderItem={({ index, item, section }) => (
      <ClassCard
        {...item}
        containerStyle={[styles.row, index === section.data.length - 1 && styles.rowLast]}
        navigation={navigation}
      />
    )}
    renderSectionHeader={({ section }) => <SectionHeader section={section} style={styles.day} />}
    sections={sections}
    style={styles.list}
  />
);
