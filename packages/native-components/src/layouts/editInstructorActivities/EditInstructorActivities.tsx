import { ActivityGrid, ActivityTile } from "../../components/activityTile";
import { FirstAnswer } from "../../components/firstAnswer";
import { ScreenFrame } from "../../components/screenFrame";
import { TextButton } from "../../components/textButton";
import type { Navigation } from "../../utilities/navigation";
import type { Activities } from "./EditInstructorActivities.operations";

type EditInstructorActivitiesProps = {
  activities?: Activities;
  activityIds: readonly number[];
  canSave: boolean;
  hasFailed: boolean;
  isLoading: boolean;
  navigation: Navigation;
  onSave: () => void;
  onSelect: (id: number) => void;
};

export const EditInstructorActivities = ({
  activities,
  activityIds,
  canSave,
  hasFailed,
  isLoading,
  navigation,
  onSave,
  onSelect,
}: EditInstructorActivitiesProps) => (
  <ScreenFrame
    backupRouteName="InstructorEditProfile"
    navigation={navigation}
    right={
      <TextButton color="BLUE" isDisabled={!canSave} onPress={onSave}>
        Save
      </TextButton>
    }
    title="Activities"
  >
    <FirstAnswer hasFailed={hasFailed} isLoading={isLoading}>
      <ActivityGrid
        activities={activities}
        renderActivity={({ icon, id, name }) => (
          <ActivityTile
            icon={icon}
            isSelected={activityIds.includes(id)}
            name={name}
            onPress={() => onSelect(id)}
          />
        )}
      />
    </FirstAnswer>
  </ScreenFrame>
);
