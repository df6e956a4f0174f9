import { skipToken, useQuery } from "@apollo/client/react";
import { AsyncContent } from "../../components/asyncContent";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { isConfirmedMissing } from "../../graphql";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { ClassAttendees } from "./ClassAttendees";
import { attendeesQuery } from "./ClassPeople.operations";

/** Lists who is coming to a class and who was invited. */
export const ClassAttendeesDataLayer = ({ route }: ScreenProps<"ClassAttendees">) => {
  const id = route.params?.id;
  const { data, error, loading } = useQuery(
    attendeesQuery,
    id == null ? skipToken : { variables: { input: { id } } },
  );
  const { retained: classInstance, ...state } = useRetainedData(data?.class, {
    filters: String(id),
    loading,
  });
  if (state.hasFailed && isConfirmedMissing(error)) return <NotFound />;
  return (
    <ScreenFrame backupParams={{ id }} backupRouteName="EventProfile" title="Attendees">
      <AsyncContent {...state}>{classInstance && <ClassAttendees {...classInstance} />}</AsyncContent>
    </ScreenFrame>
  );
};
