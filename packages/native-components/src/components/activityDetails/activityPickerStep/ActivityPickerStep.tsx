import { ActivityPicker } from "../../activityPicker";
import { useChosenActivity } from "../hooks/useChosenActivity";
import { useSaveAndReturn } from "../hooks/useSaveAndReturn";
import type { StepProps } from "../steps";

/** Any activity, for a visit that none of the venue's own describes. */
export const ActivityPickerStep = ({ setScreen, visit }: StepProps) => {
  const [, setActivityId, waitForAnswer] = useChosenActivity(visit);
  const [select] = useSaveAndReturn(setScreen, (activityId: number) => {
    setActivityId(activityId);
    return waitForAnswer();
  });
  return <ActivityPicker onBack={() => setScreen("LANDING")} onSelect={select} />;
};
