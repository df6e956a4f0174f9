import { useQuery } from "@apollo/client/react";
import { useNavigation } from "@react-navigation/native";
import { useGeoLocation } from "../../../hooks/useGeoLocation";
import { useKeptAnswer } from "../../../hooks/useKeptAnswer";
import { useReferenceTime } from "../../../hooks/useReferenceTime";
import { generateGoToRoute } from "../../../utilities/navigation";
import { HappeningSoon } from "./HappeningSoon";
import { classesQuery } from "./HappeningSoon.operations";
import { getStartTimeRange } from "./HappeningSoon.utils";

const MOST_CLASSES = 2;

type HappeningSoonDataLayerProps = { gymId: number };

export const HappeningSoonDataLayer = ({ gymId }: HappeningSoonDataLayerProps) => {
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
  return (
    <HappeningSoon
      // A renewal adds to the list what it didn't hold.
      classes={answer?.slice(0, MOST_CLASSES) ?? []}
      goToSchedule={generateGoToRoute({
        navigation: useNavigation(),
        params: { id: gymId },
        routeName: "VenueSchedule",
      })}
      hasFailed={hasFailed}
      isLoading={isLoading}
    />
  );
};
