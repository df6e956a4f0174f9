import type { ClassCardClass } from "../../../components/classCard";
import type { LiveStreamClass } from "../../../components/liveStream";
import type { VideoCardClass } from "../../../components/videoCard";
import type { ClassRailData } from "./Classes.utils";
import { HappeningSoon } from "./HappeningSoon";
import { InPerson } from "./InPerson";
import { NoClasses } from "./NoClasses";
import { Videos } from "./Videos";

type ClassesProps = {
  firstname?: string;
  goToLiveStreams: () => void;
  goToSchedule: () => void;
  goToUploads: () => void;
  happeningSoon: ClassRailData<ClassCardClass>;
  inPerson: ClassRailData<LiveStreamClass>;
  liveStreams: ClassRailData<VideoCardClass>;
  uploads: ClassRailData<VideoCardClass>;
};

export const Classes = ({
  firstname,
  goToLiveStreams,
  goToSchedule,
  goToUploads,
  happeningSoon,
  inPerson,
  liveStreams,
  uploads,
}: ClassesProps) => {
  const rails = [happeningSoon, inPerson, liveStreams, uploads];
  // A rail is a row of classes. If it has no `feed`, it is still loading or has failed to load, so the instructor may have
  // classes.
  if (rails.every(({ feed }) => feed && !feed.classes?.length)) return <NoClasses firstname={firstname} />;
  return (
    <>
      <HappeningSoon {...happeningSoon} firstname={firstname} goToSchedule={goToSchedule} />
      <InPerson {...inPerson} />
      <Videos {...liveStreams} onPressViewMore={goToLiveStreams} title="Past Livestreams" />
      <Videos {...uploads} onPressViewMore={goToUploads} title="Uploaded Videos" />
    </>
  );
};
