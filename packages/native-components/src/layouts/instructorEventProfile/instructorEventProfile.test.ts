import type { Person } from "./InstructorEventProfile.operations";
import { canEnterStudio, getSections, isStudioOpenNow } from "./InstructorEventProfile.utils";

test("the studio is open from 15 minutes before the start until the stream has ended, but never for in-person classes", () => {
  jest.useFakeTimers({ now: 1_000_000 });
  const live = { liveStreamEndTime: null, startTime: 1000 + 15 * 60 };
  expect(
    [
      live,
      { ...live, startTime: live.startTime - 1 },
      { ...live, startTime: 0 },
      { liveStreamEndTime: 900, startTime: 0 },
    ].map(isStudioOpenNow),
  ).toEqual([false, true, true, false]);
  expect(canEnterStudio({ format: "IN_PERSON", isOpen: true })).toMatchObject({
    canEnter: false,
    canGenerateKey: false,
    willBeAble: false,
  });
});

test("doesn't repeat waiting members among the bookings, and leaves out empty sections", () => {
  const [ann, ben, cleo] = [1, 2, 3].map((id) => ({
    id,
    firstname: null,
    lastname: null,
    location: null,
    photo: null,
  })) as [Person, Person, Person];
  expect(getSections({ attendees: [ann], scheduledAttendees: [ben, cleo], waiters: [ben] })).toEqual([
    { data: [ben], title: "Currently Waiting (1)" },
    { data: [ann], title: "Attendees (1)" },
    { data: [cleo], title: "Booked (1)" },
  ]);
  expect(getSections({ attendees: null, scheduledAttendees: [ben], waiters: [ben] })).toHaveLength(1);
});
