import { useQuery } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useGeoLocation } from "../../../hooks/useGeoLocation";
import { useKeptAnswer } from "../../../hooks/useKeptAnswer";
import { useReferenceTime } from "../../../hooks/useReferenceTime";
import { goForward } from "../../../utilities/navigation";
import { getNextDay } from "../../../utilities/times";
import { HappeningSoon } from "./HappeningSoon";
import { classesQuery } from "./HappeningSoon.operations";
import { getStartTimeRange } from "./HappeningSoon.utils";

const MOST_CLASSES = 2;

type HappeningSoonDataLayerProps = { gymId: number };

export const HappeningSoonDataLayer = ({ gymId }: HappeningSoonDataLayerProps) => {
  const navigation = useNavigation();
  const { latitude: lat, longitude: long } = useGeoLocation();
  const { time } = useReferenceTime();
  const result = useQuery(classesQuery, {
    variables: { input: { first: MOST_CLASSES, gymId, lat, long, startTimeRange: getStartTimeRange(time) } },
  });
  const { answer, hasFailed, isLoading } = useKeptAnswer(
    result,
    ({ classesFeed }) => classesFeed?.classes,
    `${gymId}`,
  );
  // A renewal adds to the list what it didn't hold.
  const classes = answer?.slice(0, MOST_CLASSES) ?? [];
  const goToSchedule = () => {
    const params = { id: gymId, selectedDate: getNextDay(classes) };
    goForward({ navigation, params, routeName: "VenueSchedule" });
  };
  return (
    <HappeningSoon
      classes={classes}
      goToSchedule={goToSchedule}
      hasFailed={hasFailed}
      isLoading={isLoading}
    />
  );
};
