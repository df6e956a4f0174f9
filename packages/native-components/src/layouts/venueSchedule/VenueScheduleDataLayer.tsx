import { skipToken, useQuery } from "@apollo/client/react";
import { getSelectedDay } from "../../components/dayPicker";
import { NotFound } from "../../components/notFound";
import { useCachedData } from "../../hooks/useCachedData";
import { useGeoLocation } from "../../hooks/useGeoLocation";
import { usePullToRefresh } from "../../hooks/usePullToRefresh";
import { useReferenceTime } from "../../hooks/useReferenceTime";
import { useToday } from "../../hooks/useToday";
import type { ScreenProps } from "../../routes";
import { getUpcomingRange, SOONEST_FIRST } from "../../utilities/times";
import { VenueSchedule } from "./VenueSchedule";
import { classesQuery } from "./VenueSchedule.operations";
import { getClassesOfDay } from "./VenueSchedule.utils";

/** The venue's classes for the coming week. They are loaded together and shown one day at a time. */
export const VenueScheduleDataLayer = ({ navigation, route }: ScreenProps<"VenueSchedule">) => {
  const { id, selectedDate } = route.params ?? {};
  const { latitude: lat, longitude: long } = useGeoLocation();
  const { time: now } = useReferenceTime();
  const today = useToday();
  const result = useQuery(
    classesQuery,
    id == null
      ? skipToken
      : {
          variables: {
            input: {
              gymId: id,
              includeFreeGyms: true,
              lat,
              long,
              orderBy: SOONEST_FIRST,
              startTimeRange: getUpcomingRange({ days: 6, hoursAgo: 0, now }),
            },
          },
        },
  );
  const { retained, ...state } = useCachedData(result, ({ classesFeed }) => classesFeed, `${id}`);
  const [refresh, isRefreshing] = usePullToRefresh(result.refetch);
  if (id == null) return <NotFound />;
  const day = getSelectedDay(selectedDate, today);
  return (
    <VenueSchedule
      {...state}
      classes={getClassesOfDay(retained?.classes ?? [], day)}
      day={day}
      id={id}
      isRefreshing={isRefreshing}
      navigation={navigation}
      onRefresh={refresh}
    />
  );
};
