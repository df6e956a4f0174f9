import { SectionList } from "react-native";
import { Alert } from "../../components/alert";
import { AsyncContent } from "../../components/asyncContent";
import { Button } from "../../components/button";
import { ClassInstanceCard, type ClassInstanceCardClass } from "../../components/classInstanceCard";
import { ContainedButton } from "../../components/containedButton";
import { IconButton } from "../../components/iconButton";
import { InfoScreen } from "../../components/infoScreen";
import { OutlinedButton } from "../../components/outlinedButton";
import { ProfileButton } from "../../components/profileButton";
import { ScreenFrame } from "../../components/screenFrame";
import { SectionHeader } from "../../components/sectionHeader";
import { Separator } from "../../components/separator";
import { TabBar } from "../../components/tabBar";
import { useThemeStyles } from "../../hooks/useTheme";
import type { Navigation } from "../../utilities/navigation";
import type { TimeSection } from "../../utilities/times";
import { stylesheets } from "./InstructorSchedule.styles";

type InstructorScheduleProps = {
  hasFailed: boolean;
  isCreateOptionsOpen: boolean;
  isLoading: boolean;
  navigation: Navigation;
  onCloseCreateOptions: () => void;
  onCreate: (params?: { isRecurring: true }) => void;
  onOpenCreateOptions: () => void;
  sections: readonly TimeSection<ClassInstanceCardClass>[];
};

export const InstructorSchedule = ({
  hasFailed,
  isCreateOptionsOpen,
  isLoading,
  navigation,
  onCloseCreateOptions,
  onCreate,
  onOpenCreateOptions,
  sections,
}: InstructorScheduleProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <ScreenFrame
      left={<ProfileButton />}
      right={
        <IconButton aria-label="Add to schedule" icon="plus" onPress={onOpenCreateOptions} type="OUTLINED" />
      }
      title="My Schedule"
    >
      <SectionList
        contentContainerStyle={stylesheets.main.content}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={
          <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
            <InfoScreen
              button={
                <Button color="blue" onPress={onOpenCreateOptions} size="large">
                  Create an Event
                </Button>
              }
              description="Create your first event to start building biceps and toning glutes"
              title="It's empty in here..."
            />
          </AsyncContent>
        }
        renderItem={({ item }) => <ClassInstanceCard {...item} includeShareButton navigation={navigation} />}
        renderSectionHeader={({ section }) => <SectionHeader section={section} />}
        sections={sections}
        style={themed("list")}
      />
      <TabBar currentRoute="InstructorSchedule" />
      <Alert
        buttons={[
          <ContainedButton key="once" onPress={() => onCreate()} size="CONDENSED">
            Create One-Time Event
          </ContainedButton>,
          <ContainedButton key="weekly" onPress={() => onCreate({ isRecurring: true })} size="CONDENSED">
            Create Recurring Event
          </ContainedButton>,
          <OutlinedButton key="cancel" onPress={onCloseCreateOptions} size="CONDENSED">
            Cancel
          </OutlinedButton>,
        ]}
        onCloseAlert={onCloseCreateOptions}
        titleText="Select an option"
        visible={isCreateOptionsOpen}
      />
    </ScreenFrame>
  );
};
