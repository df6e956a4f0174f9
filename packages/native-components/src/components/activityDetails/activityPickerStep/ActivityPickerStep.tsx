/*
 * Connects the activity picker to the visit: a choice is stored as the visit's activity, while
 * going back leaves without choosing.
 */
import { ActivityPicker } from "../../activityPicker";
import { useChosenActivity } from "../hooks/useChosenActivity";
import { useSaveAndReturn } from "../hooks/useSaveAndReturn";
import { type OtherStepProps, useStepBack } from "../steps";

/** Any activity, for a visit that none of the venue's own describes. */
export const ActivityPickerStep = ({ backButton, setScreen, visit }: OtherStepProps) => {
  const [, setActivityId, waitForSave] = useChosenActivity(visit);
  const [select, isSaving] = useSaveAndReturn(setScreen, (activityId: number) => {
    // Starts the change without returning a result. The promise from `waitForSave` is what reports
    // how it ended.
    setActivityId(activityId);
    return waitForSave();
  });
  const goBack = () => setScreen("LANDING");
  useStepBack(backButton, goBack);
  return <ActivityPicker isSaving={isSaving} onBack={goBack} onSelect={select} />;
};
