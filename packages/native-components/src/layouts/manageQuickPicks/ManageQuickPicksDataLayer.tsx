import { useQuery } from "@apollo/client/react";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
import { ManageQuickPicks } from "./ManageQuickPicks";
import { activitiesQuery } from "./ManageQuickPicks.operations";

/** A member chooses their favourite activities. */
export const ManageQuickPicksDataLayer = ({ navigation }: ScreenProps<"ManageQuickPicks">) => {
  const { data, loading } = useQuery(activitiesQuery);
  return (
    <ManageQuickPicks activities={useLastAnswer(data?.activities, { loading })} navigation={navigation} />
  );
};
