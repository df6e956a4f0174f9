import { useQuery } from "@apollo/client/react";
import { SyncWithCalendar } from "../../../components/syncWithCalendar";
import { useGeoLocation } from "../../../hooks/useGeoLocation";
import { usePullToRefresh } from "../../../hooks/usePullToRefresh";
import { useReferenceTime } from "../../../hooks/useReferenceTime";
import { useToday } from "../../../hooks/useToday";
import { useUpcomingClasses } from "../../../hooks/useUpcomingClasses";
import type { ScreenProps } from "../../../routes";
import { isIos } from "../../../utilities/platform";
import { useRefetchOnFocus } from "../useRefetchOnFocus";
import { ScheduledClasses } from "./ScheduledClasses";
import { scheduledClassesQuery } from "./ScheduledClasses.operations";
import { getScheduledClassesInput, getSections } from "./ScheduledClasses.utils";

type ScheduledClassesProps = Pick<ScreenProps<"MySchedule">, "navigation">;

/** The classes that the member has booked. */
export const ScheduledClassesDataLayer = ({ navigation }: ScheduledClassesProps) => {
  const position = useGeoLocation();
  const { refresh: refreshTime, time: now } = useReferenceTime();
  const today = useToday();
  const result = useQuery(scheduledClassesQuery, {
    variables: { input: getScheduledClassesInput({ ...position, now }) },
  });
  const { classes, ...state } = useUpcomingClasses(result);
  const { refetch } = result;
  useRefetchOnFocus(refetch);
  const [refresh, isRefreshing] = usePullToRefresh(() => {
    refreshTime();
    return refetch();
  });
  // Leaves out classes whose booking the member has just cancelled, without waiting for a refetch.
  const bookedClasses = classes?.filter(({ isAttending }) => isAttending !== false);
  return (
    <ScheduledClasses
      {...state}
      // Only iPhones can sync with the calendar. On Android, event ids are plain numbers. On a new phone, a
      // saved id would belong to another event, which the app would delete. The button appears once the
      // booked classes have loaded.
      calendarButton={isIos && bookedClasses ? <SyncWithCalendar classes={bookedClasses} /> : null}
      isRefreshing={isRefreshing}
      navigation={navigation}
      onRefresh={refresh}
      sections={getSections(bookedClasses ?? [], today)}
    />
  );
};
