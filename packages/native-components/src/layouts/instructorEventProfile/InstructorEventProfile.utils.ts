import { isWeb } from "../../utilities/platform";
import { WAITING_ROOM_SECONDS } from "../../utilities/times";
import type { ManagedClass, Person } from "./InstructorEventProfile.operations";

export const isStudioOpenNow = ({
  liveStreamEndTime,
  startTime,
}: Pick<ManagedClass, "liveStreamEndTime" | "startTime">): boolean =>
  startTime != null && liveStreamEndTime == null && startTime - Date.now() / 1000 < WAITING_ROOM_SECONDS;

export const STREAM_KEY_TOO_EARLY = "The stream key is available within 15 minutes of scheduled start time";

type StudioAccess = {
  canEnter: boolean;
  canGenerateKey: boolean;
  /** The message for instructors who can't enter the studio (the broadcast screen). */
  message: string;
  /** Whether the instructor can broadcast this class from this device, now or later. */
  willBeAble: boolean;
};

/**
 * Returns whether the instructor can enter the studio (the broadcast screen) and create a stream key.
 * `isOpen` is the result of `isStudioOpenNow`.
 */
export const canEnterStudio = ({
  format,
  isOpen,
}: Pick<ManagedClass, "format"> & { isOpen: boolean }): StudioAccess => {
  if (format === "IN_PERSON") {
    return {
      canEnter: false,
      canGenerateKey: false,
      message: "The virtual studio is unavailable for in-person classes",
      willBeAble: false,
    };
  }
  if (isWeb) {
    return {
      canEnter: false,
      canGenerateKey: isOpen,
      message: "Studio is only available on mobile app",
      willBeAble: false,
    };
  }
  return {
    canEnter: isOpen,
    canGenerateKey: isOpen,
    message: "Studio is available within 15 minutes of scheduled start time",
    willBeAble: true,
  };
};

type People = readonly Person[] | null | undefined;

/**
 * Groups the people of a class: those who are waiting for it to start, its attendees, and those who have
 * booked it. People who are waiting aren't listed as booked again.
 */
export const getSections = ({
  attendees,
  scheduledAttendees,
  waiters,
}: Record<"attendees" | "scheduledAttendees" | "waiters", People>): { data: Person[]; title: string }[] => {
  const waitingIds = new Set(waiters?.map(({ id }) => id));
  const booked = scheduledAttendees?.filter(({ id }) => !waitingIds.has(id));
  return Object.entries({ "Currently Waiting": waiters, Attendees: attendees, Booked: booked }).flatMap(
    ([title, people]) =>
      people?.length ? [{ data: [...people], title: `${title} (${people.length})` }] : [],
  );
};
