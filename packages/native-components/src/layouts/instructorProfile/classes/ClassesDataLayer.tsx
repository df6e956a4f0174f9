/*
 * Loads the classes on an instructor's profile and hands them to `Classes`, which displays them.
 * One reference time goes into the inputs of all four queries, so the rows agree on what is
 * upcoming. Live streams and uploads run the same `videosQuery` and differ only in
 * `isVideoUploaded`.
 */
import { useNavigation } from "@react-navigation/native";
import { useRailQuery } from "../../../components/rail";
import { useReferenceTime } from "../../../hooks/useReferenceTime";
import { generateGoToRoute } from "../../../utilities/navigation";
import { Classes } from "./Classes";
import { type ClassesInstructor, happeningSoonQuery, inPersonQuery, videosQuery } from "./Classes.operations";
import { getClassQueryInputs, getVideoListParams } from "./Classes.utils";

/**
 * This works for all four queries because each result has its list under `classesFeed`. A new
 * query for this page needs the same top-level field.
 */
const getFeed = <Feed,>({ classesFeed }: { classesFeed: Feed }) => classesFeed;

/** The instructor's classes, in several rows. Each row appears as soon as its own query has loaded. */
export const ClassesDataLayer = ({ id, urlSlug, user }: ClassesInstructor) => {
  const navigation = useNavigation();
  const { time: now } = useReferenceTime();
  const inputs = getClassQueryInputs({ id, now });
  const happeningSoon = useRailQuery(happeningSoonQuery, { getFeed, input: inputs.happeningSoon });
  const inPerson = useRailQuery(inPersonQuery, { getFeed, input: inputs.inPerson });
  const liveStreams = useRailQuery(videosQuery, { getFeed, input: inputs.liveStreams });
  const uploads = useRailQuery(videosQuery, { getFeed, input: inputs.uploads });
  // The flag must match the row's own query input: false for `liveStreams`, true for `uploads`.
  // Otherwise the full list would show other videos than the row that leads to it.
  const generateGoToVideos = (isVideoUploaded: boolean) =>
    generateGoToRoute({
      navigation,
      params: getVideoListParams({ id, isVideoUploaded }),
      routeName: "Events",
    });
  return (
    <Classes
      firstname={user?.firstname?.trim()}
      goToLiveStreams={generateGoToVideos(false)}
      goToSchedule={generateGoToRoute({
        navigation,
        params: { urlSlug },
        routeName: "InstructorProfileSchedule",
      })}
      goToUploads={generateGoToVideos(true)}
      happeningSoon={happeningSoon}
      inPerson={inPerson}
      liveStreams={liveStreams}
      uploads={uploads}
    />
  );
};
