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
  // Shows `NoClasses` only if all rails (rows of classes) have loaded and are empty. A rail without a `feed`
  // is still loading or has failed.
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
