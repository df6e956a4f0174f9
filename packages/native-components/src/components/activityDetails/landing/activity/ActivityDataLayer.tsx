import type { Visit } from "../../ActivityDetails.operations";
import { showSaveError } from "../../hooks/showSaveError";
import { NONE, useChosenActivity } from "../../hooks/useChosenActivity";
import { Activity } from "./Activity";

type ActivityDataLayerProps = { onOtherActivity: () => void; visit: Visit };

export const ActivityDataLayer = ({ onOtherActivity, visit }: ActivityDataLayerProps) => {
  const [chosenId, setChosenId] = useChosenActivity(visit, showSaveError);
  const offered = visit.gym?.activities ?? [];
  const isOffered = offered.some(({ id }) => id === chosenId);
  const other = isOffered ? undefined : visit.activities?.find(({ id }) => id === chosenId);
  return (
    <Activity
      activities={other ? [...offered, other] : offered}
      chosenId={chosenId}
      onOtherActivity={onOtherActivity}
      onSelect={(id) => setChosenId(id === chosenId ? NONE : id)}
    />
  );
};
