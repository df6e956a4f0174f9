import { ActivityPicker } from "../activityPicker";
import { useChosenActivity } from "./hooks/useChosenActivity";
import { useSaveAndGoBack } from "./hooks/useSaveAndGoBack";
import { type SubStepProps, useStepBackHandler } from "./steps";

/** Lets the member pick any activity if none of the venue's own activities fits the visit. */
export const ActivityPickerStep = ({ backHandlerRef, setScreen, visit }: SubStepProps) => {
  const [, setActivityId, waitForSave] = useChosenActivity(visit);
  const [select, isSaving] = useSaveAndGoBack(setScreen, (activityId: number) => {
    setActivityId(activityId);
    return waitForSave();
  });
  const goBack = () => setScreen("LANDING");
  useStepBackHandler(backHandlerRef, goBack);
  return <ActivityPicker isSaving={isSaving} onBack={goBack} onSelect={select} />;
};
