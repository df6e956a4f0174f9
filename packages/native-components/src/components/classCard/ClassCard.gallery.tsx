import type { Navigation } from "../../utilities/navigation";
import { ClassCard } from "./ClassCard";

const navigation: Navigation = { dispatch: () => {}, getState: () => undefined };

const liveStream = {
  id: 1,
  activity: { id: 1, iconName: "yoga", name: "Yoga" },
  calendarEventId: null,
  format: "LIVE_STREAM",
  googlePlace: null,
  gym: null,
  instructor2: { id: 7, user: { id: 7, firstname: "Mara", lastname: "Lindqvist", photo: null } },
  isCancelled: false,
  isLiveNow: false,
  liveStreamEndTime: null,
  liveStreamStartTime: null,
  name: "Morning Flow",
  navigation,
  photo: null,
  startTime: Date.now() / 1000,
  status: "BEFORE",
  videos: [],
} as const;

const inPerson = {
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
} as const;

export const states = {
  "live stream": <ClassCard {...liveStream} />,
  "live now": <ClassCard {...liveStream} isLiveNow />,
  "at a venue, with long names": <ClassCard {...inPerson} />,
  cancelled: <ClassCard {...inPerson} isCancelled />,
  recording: <ClassCard {...liveStream} status="AFTER" videos={[{ id: 1 }]} />,
};
