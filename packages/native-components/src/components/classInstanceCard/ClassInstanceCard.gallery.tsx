import { ClassInstanceCard } from "./ClassInstanceCard";
import type { ClassInstanceCardClass } from "./ClassInstanceCard.fragments";

const doNothing = () => {};

const online: ClassInstanceCardClass = {
  id: 1,
  activity: { id: 1, name: "Yoga" },
  description: null,
  endTime: 1_893_461_400,
  format: "LIVE_STREAM",
  instructor2: { id: 7, user: { id: 7, firstname: "Mara", lastname: "Lindqvist", photo: null } },
  isActive: true,
  isCancelled: false,
  isLiveStream: true,
  liveStreamEndTime: null,
  liveStreamStartTime: null,
  liveStreamViewersTotal: 0,
  name: "Morning Flow for Runners, Rowers and Riders",
  photo: null,
  repeatRule: { id: 2 },
  scheduledAttendees: [{ id: 3 }],
  startTime: 1_893_456_000,
  status: "BEFORE",
  videos: [],
};

const card = { ...online, links: [], onPress: doNothing };

export const isFullWidth = true;

export const states = {
  "weekly and online": <ClassInstanceCard {...card} />,
  "in person, to share": <ClassInstanceCard {...card} format="IN_PERSON" includeShareButton />,
  "cancelled, with its whole name": <ClassInstanceCard {...card} isCancelled truncateTitle={false} />,
  "on its summary": (
    <ClassInstanceCard
      {...card}
      links={[
        { label: "View Class", onPress: doNothing },
        { label: "Edit", onPress: doNothing },
      ]}
      status="AFTER"
    />
  ),
};
