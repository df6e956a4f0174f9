/*
 * Draws the activity picker without any state of its own. A tile is selected when its id occurs in
 * activityIds, and a press only reports the id, so nothing changes on screen until the parent
 * passes a new array.
 */
import { ActivityGrid, ActivityTile } from "../../components/activityTile";
import { AsyncContent } from "../../components/asyncContent";
import { ScreenFrame } from "../../components/screenFrame";
import { TextButton } from "../../components/textButton";
import type { Activities } from "./EditInstructorActivities.operations";

type EditInstructorActivitiesProps = {
  activities?: Activities;
  activityIds: readonly number[];
  /**
   * Governs the Save button alone. Tiles still respond to presses while it is false.
   */
  canSave: boolean;
  hasFailed: boolean;
  isLoading: boolean;
  onBack: () => void;
  onSave: () => void;
  /**
   * Also called for tiles that are already selected, so the receiver decides between adding and
   * removing.
   */
  onSelect: (id: number) => void;
};

export const EditInstructorActivities = ({
  activities,
  activityIds,
  canSave,
  hasFailed,
  isLoading,
  onBack,
  onSave,
  onSelect,
}: EditInstructorActivitiesProps) => (
  <ScreenFrame
    onPressBack={onBack}
    right={
      <TextButton color="BLUE" isDisabled={!canSave} onPress={onSave}>
        Save
      </TextButton>
    }
    title="Activities"
  >
    <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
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
    </AsyncContent>
  </ScreenFrame>
);
