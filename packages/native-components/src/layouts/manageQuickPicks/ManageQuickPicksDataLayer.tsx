import { useQuery } from "@apollo/client/react";
import { useRetainedData } from "../../hooks/useRetainedData";
import { ManageQuickPicks } from "./ManageQuickPicks";
import { activitiesQuery } from "./ManageQuickPicks.operations";

/** Lets the member choose their favorite activities. */
export const ManageQuickPicksDataLayer = () => {
  const { data, loading } = useQuery(activitiesQuery);
  return <ManageQuickPicks activities={useRetainedData(data?.activities, { loading })} />;
};
