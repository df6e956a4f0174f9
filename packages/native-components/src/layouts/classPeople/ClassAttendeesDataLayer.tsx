import { skipToken, useQuery } from "@apollo/client/react";
import { FirstAnswer } from "../../components/firstAnswer";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { isMissing } from "../../graphql";
import { useLastAnswer } from "../../hooks/useLastAnswer";
import type { ScreenProps } from "../../routes";
import { ClassAttendees } from "./ClassAttendees";
import { attendeesQuery } from "./ClassPeople.operations";

/** Who comes to a class, and who was invited. */
export const ClassAttendeesDataLayer = ({ route }: ScreenProps<"ClassAttendees">) => {
  const id = route.params?.id;
  const { data, error, loading } = useQuery(
    attendeesQuery,
    id == null ? skipToken : { variables: { input: { id } } },
  );
  const { answer: classInstance, ...state } = useLastAnswer(data?.class, { filters: String(id), loading });
  if (state.hasFailed && isMissing(error)) return <NotFound />;
  return (
    <ScreenFrame backupParams={{ id }} backupRouteName="EventProfile" title="Attendees">
      <FirstAnswer {...state}>{classInstance && <ClassAttendees {...classInstance} />}</FirstAnswer>
    </ScreenFrame>
  );
};
