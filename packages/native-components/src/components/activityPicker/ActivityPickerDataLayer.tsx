import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { useRetainedData } from "../../hooks/useRetainedData";
import { ActivityPicker } from "./ActivityPicker";
import { activitiesQuery } from "./ActivityPicker.operations";

type ActivityPickerProps = {
  /** Whether the chosen activity is being saved. */
  isSaving?: boolean;
  /** Called when the user presses the back button. By default, the button returns to the previous screen. */
  onBack?: () => void;
  /** Called with the id of the chosen activity. The picker stays open until the caller closes it. */
  onSelect?: (activityId: number) => void;
};

/** Lets the user pick one of all activities, in full screen. Also works in a modal outside the navigator. */
export const ActivityPickerDataLayer = ({ isSaving, onBack, onSelect }: ActivityPickerProps) => {
  const [search, setSearch] = useState("");
  const { data, loading } = useQuery(activitiesQuery, { fetchPolicy: "cache-first" });
  const activities = useRetainedData(data?.activities, { loading });
  return (
    <ActivityPicker
      activities={activities}
      isSaving={isSaving}
      onBack={onBack}
      onChangeSearch={setSearch}
      onSelect={onSelect}
      search={search}
    />
  );
};
