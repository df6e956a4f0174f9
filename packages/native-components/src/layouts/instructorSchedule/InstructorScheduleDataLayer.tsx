import { skipToken, useQuery, useSubscription } from "@apollo/client/react";
import { useIsOpen } from "@quorvale/hooks";
import { useEffect } from "react";
import { useAuthorizedUserId } from "../../hooks/member";
import { useReferenceTime } from "../../hooks/useReferenceTime";
import { useToday } from "../../hooks/useToday";
import { useUpcomingClasses } from "../../hooks/useUpcomingClasses";
import type { ScreenProps } from "../../routes";
import { goForward, registerLink } from "../../utilities/navigation";
import { SOONEST_FIRST } from "../../utilities/times";
import { InstructorSchedule } from "./InstructorSchedule";
import { classAddedSubscription, classesQuery } from "./InstructorSchedule.operations";
import { getScheduleRange, getSections } from "./InstructorSchedule.utils";

/** The signed-in instructor's upcoming classes, with a button to schedule more. */
export const InstructorScheduleDataLayer = ({ navigation }: ScreenProps<"InstructorSchedule">) => {
  const authorizedUserId = useAuthorizedUserId();
  const today = useToday();
  const { time: now } = useReferenceTime();
  const [isCreateOptionsOpen, createOptions] = useIsOpen(false);
  const result = useQuery(
    classesQuery,
    authorizedUserId == null
      ? skipToken
      : {
          variables: {
            input: {
              includeFormats: ["IN_PERSON", "LIVE_STREAM"],
              includeUnlisted: true,
              instructorId: authorizedUserId,
              orderBy: SOONEST_FIRST,
              startTimeRange: getScheduleRange(now),
            },
          },
        },
  );
  const { classes = [], hasFailed, isLoading } = useUpcomingClasses(result);
  const { refetch } = result;
  const { data: added } = useSubscription(classAddedSubscription, { context: { catchUp: refetch } });
  const addedId = added?.classAdded?.id;
  useEffect(() => {
    if (addedId != null) void refetch();
  }, [addedId, refetch]);
  registerLink("CreateClassSchedule");
  return (
    <InstructorSchedule
      hasFailed={hasFailed}
      isCreateOptionsOpen={isCreateOptionsOpen}
      isLoading={isLoading}
      navigation={navigation}
      onCloseCreateOptions={createOptions.setClosed}
      onCreate={(params) => {
        createOptions.setClosed();
        goForward({ navigation, params, routeName: "CreateClassSchedule" });
      }}
      onOpenCreateOptions={createOptions.setOpen}
      sections={getSections(classes, today)}
    />
  );
};
