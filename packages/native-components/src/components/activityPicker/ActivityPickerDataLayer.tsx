import { useQuery } from "@apollo/client/react";
import { useState } from "react";
import { useRetainedData } from "../../hooks/useRetainedData";
import { ActivityPicker } from "./ActivityPicker";
import { activitiesQuery } from "./ActivityPicker.operations";

type ActivityPickerProps = {
  /** The chosen activity is on its way. */
  isSaving?: boolean;
  /** Replaces going back to the screen before. */
  onBack?: () => void;
  /** Called with the id of the chosen activity. The picker stays open until its caller leaves it. */
  onSelect?: (activityId: number) => void;
};

/** Fills a screen, or a window outside the navigator, with all activities to choose one. */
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
