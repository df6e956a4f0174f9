import { useQuery } from "@apollo/client/react";
import { graphql, useSendMutation } from "../../../../graphql";
import { useOptimisticValue } from "../../../../hooks/useOptimisticValue";
import { useRetainedData } from "../../../../hooks/useRetainedData";
import type { Visit } from "../../ActivityDetails.operations";
import { showSaveError } from "../../hooks/showSaveError";
import { useSendVisitChange } from "../../hooks/useSendVisitChange";
import { Mood } from "./Mood";

const moodsQuery = graphql(`
  query moods($input: MoodsInput!) {
    moods(input: $input) { id emoji name }
  }
`);

const updateCheckinMoodMutation = graphql(`
  mutation updateCheckinMood($input: UpdateCheckinMoodInput!) {
    updateCheckinMood(input: $input) { id mood { id emoji name } }
  }
`);

const NO_MOOD = 0;

export const MoodDataLayer = ({ visit: { gym, id, mood } }: { visit: Visit }) => {
  const { data, loading } = useQuery(moodsQuery, { variables: { input: {} } });
  const sendChange = useSendVisitChange(id);
  const [update] = useSendMutation(updateCheckinMoodMutation);
  const [selectedId, setSelectedId] = useOptimisticValue<number>({
    key: `Checkin:${id}.mood`,
    onSettled: (_, error) => error && showSaveError(error),
    send: (moodId) =>
      sendChange(
        () => update({ input: { id, moodId: moodId === NO_MOOD ? null : moodId } }),
        (visit) => (visit?.mood?.id ?? NO_MOOD) === moodId,
      ),
    value: mood?.id ?? NO_MOOD,
  });
  const moods = useRetainedData(data?.moods, { loading });
  return (
    <Mood
      gymName={gym?.name}
      moods={moods}
      onSelect={(moodId) => setSelectedId(moodId === selectedId ? NO_MOOD : moodId)}
      selectedMood={[mood, ...(moods.retained ?? [])].find((option) => option?.id === selectedId)}
    />
  );
};
