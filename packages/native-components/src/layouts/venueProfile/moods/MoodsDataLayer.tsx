import { useQuery } from "@apollo/client/react";
import { useRetainedData } from "../../../hooks/useRetainedData";
import { Moods } from "./Moods";
import { moodsQuery } from "./Moods.operations";

export const MoodsDataLayer = ({ gymId }: { gymId: number }) => {
  const { data, loading } = useQuery(moodsQuery, { variables: { checkinsInput: { gymId }, input: {} } });
  const { retained, hasFailed, isLoading } = useRetainedData(data?.moods, { filters: `${gymId}`, loading });
  return isLoading ? null : <Moods hasFailed={hasFailed} moods={retained ?? []} />;
};
