import type { Visit } from "../../ActivityDetails.operations";
import { showSaveError } from "../../hooks/showSaveError";
import { NO_ACTIVITY, useChosenActivity } from "../../hooks/useChosenActivity";
import { Activity } from "./Activity";

type ActivityDataLayerProps = { onOtherActivity: () => void; visit: Visit };

export const ActivityDataLayer = ({ onOtherActivity, visit }: ActivityDataLayerProps) => {
  const [chosenId, setChosenId] = useChosenActivity(visit, showSaveError);
  const venueActivities = visit.gym?.activities ?? [];
  const isVenueActivity = venueActivities.some(({ id }) => id === chosenId);
  const otherActivity = isVenueActivity ? undefined : visit.activities?.find(({ id }) => id === chosenId);
  return (
    <Activity
      activities={otherActivity ? [...venueActivities, otherActivity] : venueActivities}
      chosenId={chosenId}
      onOtherActivity={onOtherActivity}
      onSelect={(id) => setChosenId(id === chosenId ? NO_ACTIVITY : id)}
    />
  );
};
