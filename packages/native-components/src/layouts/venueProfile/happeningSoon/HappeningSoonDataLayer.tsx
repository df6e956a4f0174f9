/*
 * Loads the venue's classes from half an hour ago to six days ahead and passes the first two to
 * the view. The full list stays here, because the day that the schedule opens on is derived from
 * it. Loading and failure flags come from the cache hook, which is keyed by venue.
 */
import { useQuery } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useCachedData } from "../../../hooks/useCachedData";
import { useGeoLocation } from "../../../hooks/useGeoLocation";
import { useReferenceTime } from "../../../hooks/useReferenceTime";
import { goForward } from "../../../utilities/navigation";
import { getNextClassDay, SOONEST_FIRST } from "../../../utilities/times";
import { HappeningSoon } from "./HappeningSoon";
import { classesQuery } from "./HappeningSoon.operations";
import { getHappeningSoonRange } from "./HappeningSoon.utils";

const MAX_CLASSES = 2;

type HappeningSoonDataLayerProps = { gymId: number };

export const HappeningSoonDataLayer = ({ gymId }: HappeningSoonDataLayerProps) => {
  const navigation = useNavigation();
  // The query doesn't wait for the location. If the coordinates change later, the variables change
  // and Apollo queries again.
  const { latitude: lat, longitude: long } = useGeoLocation();
  // Part of the query variables. A time that was read afresh on each render would change them each
  // time and cause one request after another.
  const { time } = useReferenceTime();
  const result = useQuery(classesQuery, {
    variables: {
      input: {
        // Loads more classes than this section shows. The link to the schedule needs the next class that
        // hasn't started, and the shown classes may already have started.
        first: 25,
        gymId,
        includeFreeGyms: true,
        lat,
        long,
        orderBy: SOONEST_FIRST,
        startTimeRange: getHappeningSoonRange(time),
      },
    },
  });
  // Until there is data, classes is an empty list, so the code below needs no null checks. The
  // rest of the result goes to the view as it is.
  const { retained: classes = [], ...state } = useCachedData(
    result,
    ({ classesFeed }) => classesFeed?.classes,
    `${gymId}`,
  );
  const goToSchedule = () => {
    const params = { id: gymId, selectedDate: getNextClassDay(classes) };
    goForward({ navigation, params, routeName: "VenueSchedule" });
  };
  return <HappeningSoon {...state} classes={classes.slice(0, MAX_CLASSES)} goToSchedule={goToSchedule} />;
};
