import { useQuery } from "@apollo/client/react";
import { useLastAnswer } from "../../../hooks/useLastAnswer";
import { Moods } from "./Moods";
import { moodsQuery } from "./Moods.operations";

export const MoodsDataLayer = ({ gymId }: { gymId: number }) => {
  const { data, loading } = useQuery(moodsQuery, { variables: { checkinsInput: { gymId }, input: {} } });
  const { answer, hasFailed, isLoading } = useLastAnswer(data?.moods, { filters: `${gymId}`, loading });
  return isLoading ? null : <Moods hasFailed={hasFailed} moods={answer ?? []} />;
};
