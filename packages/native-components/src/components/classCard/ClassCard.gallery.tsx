import type { Navigation } from "../../utilities/navigation";
import { ClassCard } from "./ClassCard";
import type { ClassCardClass } from "./ClassCard.fragments";

const navigation: Navigation = { dispatch: () => {}, getState: () => undefined };

const liveStream: ClassCardClass = {
  id: 1,
  activity: { id: 1, iconName: "yoga", name: "Yoga" },
  calendarEventId: null,
  format: "LIVE_STREAM",
  googlePlace: null,
  gym: null,
  instructor2: { id: 7, user: { id: 7, firstname: "Mara", lastname: "Lindqvist", photo: null } },
  isActive: true,
  isCancelled: false,
  isLiveNow: false,
  liveStreamEndTime: null,
  liveStreamStartTime: null,
  name: "Morning Flow",
  photo: null,
  startTime: Date.now() / 1000,
  status: "BEFORE",
  videos: [],
};

const inPerson: ClassCardClass = {
  ...liveStream,
  format: "IN_PERSON",
  gym: {
    id: 3,
    address: "1420 Harbour Street",
    backgroundImage: null,
    city: "Washington",
    isFree: false,
    name: "The House of Movement, Breath and Strength on the Harbour",
    scheduleURL: null,
    state: "DC",
    zip: "20001",
  },
  instructor2: null,
  name: "Strength and Conditioning for Runners, Rowers and Riders",
};

export const states = {
  "live stream": <ClassCard {...liveStream} navigation={navigation} />,
  "live now": <ClassCard {...liveStream} navigation={navigation} isLiveNow />,
  "at a venue, with long names": <ClassCard {...inPerson} navigation={navigation} />,
  cancelled: <ClassCard {...inPerson} navigation={navigation} isCancelled />,
  recording: <ClassCard {...liveStream} navigation={navigation} status="AFTER" videos={[{ id: 1 }]} />,
};
