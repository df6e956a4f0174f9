import { skipToken, useQuery } from "@apollo/client/react";
import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";
import { AsyncContent } from "../../components/asyncContent";
import { NotFound } from "../../components/notFound";
import { ScreenFrame } from "../../components/screenFrame";
import { isConfirmedMissing } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { InstructorLiveStreamCompleted } from "./InstructorLiveStreamCompleted";
import { classQuery } from "./InstructorLiveStreamCompleted.operations";
import type { TabIndex } from "./InstructorLiveStreamCompleted.utils";
import { useTabLists } from "./useTabLists";

const POLL_INTERVAL_MS = 10_000;

/** Shows the attendees, tips and reviews of a class that is over. */
export const InstructorLiveStreamCompletedDataLayer = ({
  navigation,
  route,
}: ScreenProps<"InstructorLiveStreamCompleted">) => {
  const classId = route.params?.classId;
  const authorizedUserId = useAuthorizedUserId();
  const [tabIndex, setTabIndex] = useState<TabIndex>("TIPS");
  // Polls the server, because members still add tips and reviews after the class.
  const pollInterval = useIsFocused() ? POLL_INTERVAL_MS : 0;
  const { data, error, loading } = useQuery(
    classQuery,
    classId == null ? skipToken : { pollInterval, variables: { input: { id: classId } } },
  );
  const { retained: classInstance, ...state } = useRetainedData(data?.class, {
    filters: String(classId),
    loading,
  });
  const lists = useTabLists({
    classId,
    isInstructor: authorizedUserId != null && authorizedUserId === classInstance?.instructor2?.id,
    pollInterval,
  });
  if (state.hasFailed && isConfirmedMissing(error)) return <NotFound />;
  return (
    <ScreenFrame
      backupRouteName="InstructorDashboard"
      title={classInstance?.isActive === false ? "Class Deleted" : "Class Completed"}
    >
      <AsyncContent {...state}>
        {classInstance && (
          <InstructorLiveStreamCompleted
            classInstance={classInstance}
            list={lists[tabIndex]}
            navigation={navigation}
            setTabIndex={setTabIndex}
            tabIndex={tabIndex}
          />
        )}
      </AsyncContent>
    </ScreenFrame>
  );
};
