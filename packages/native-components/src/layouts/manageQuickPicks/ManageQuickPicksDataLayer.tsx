import { useQuery } from "@apollo/client/react";
import { useRetainedData } from "../../hooks/useRetainedData";
import { ManageQuickPicks } from "./ManageQuickPicks";
import { activitiesQuery } from "./ManageQuickPicks.operations";

/** A member chooses their favourite activities. */
export const ManageQuickPicksDataLayer = () => {
  const { data, loading } = useQuery(activitiesQuery);
  return <ManageQuickPicks activities={useRetainedData(data?.activities, { loading })} />;
};
