import type { ClassFormat, Weekday } from "../../schema.generated.ts";
import { photoAddress } from "../../world/photos.ts";
import { minute, type Seeding } from "../../world/seeding.ts";
import { demoUserId } from "../accounts/demoAccounts.ts";
import { activityCatalogue } from "./activities.ts";
import type { ClassDetailRow, ClassRow } from "./records.ts";

const pastDays = 60;
const comingDays = 14;
const weekdays: Weekday[] = ["SUNDAY", "MONDAY", "TUESDAY", "WEDNESDAY", "THURSDAY", "FRIDAY", "SATURDAY"];
const skillLevels = ["ALL_LEVELS", "ALL_LEVELS", "BEGINNER", "INTERMEDIATE", "EXPERT"] as const;

/** Where instructors meet people outdoors. */
const places = [
  ["meridian-hill-park", "Meridian Hill Park", "16th St NW", "Washington", "DC", 38.9213, -77.0357],
  ["lincoln-park", "Lincoln Park", "1100 East Capitol St", "Washington", "DC", 38.8897, -76.9906],
  ["yards-park", "The Yards Park", "355 Water St SE", "Washington", "DC", 38.8731, -77.0008],
  [
    "georgetown-waterfront",
    "Georgetown Waterfront Park",
    "3303 Water St NW",
    "Washington",
    "DC",
    38.9022,
    -77.0644,
  ],
  [
    "gravelly-point",
    "Gravelly Point",
    "George Washington Memorial Pkwy",
    "Arlington",
    "VA",
    38.8656,
    -77.0397,
  ],
  ["sligo-creek", "Sligo Creek Park", "500 Sligo Creek Pkwy", "Silver Spring", "MD", 38.9925, -77.0061],
] as const;

/** A class that is held every week at the same time. */
type Slot = { weekday: number; hours: number; minutes: number; duration: number };
type ClassTemplate = Omit<ClassRow, "id" | "startTime" | "endTime">;

export const seedClasses = ({ db, now, random, timeOfDay }: Seeding) => {
  for (const [id, name, address, city, state, lat, long] of places) {
    db.googlePlaces.insert({ id, name, address, city, state, lat, long });
  }
  const placeIds = places.map(([id]) => id);

  const pickSlot = (): Slot => ({
    weekday: random.integer(0, 6),
    hours: random.pick([6, 7, 7, 8, 9, 12, 12, 17, 18, 18, 19, 20]),
    minutes: random.pick([0, 0, 0, 15, 30, 30]),
    duration: random.pick([30, 45, 45, 60, 60, 75]),
  });
  const describe = (activityId: number) => {
    const activity = db.activities.need(activityId);
    const texts = activityCatalogue[activity.name];
    return {
      name: random.pick(texts?.classNames ?? [activity.name]),
      description: texts?.description ?? activity.name,
      equipmentNeeded: texts?.equipment ?? null,
      photo: photoAddress("classes", `${activity.iconName}-${random.integer(1, 9)}`),
      skillLevel: random.pick(skillLevels),
    };
  };

  /** Every class of a weekly slot, from the oldest to the last that is planned. */
  const schedule = (template: ClassTemplate, { weekday, hours, minutes, duration }: Slot) => {
    const today = new Date(now * 1000).getDay();
    const first = -pastDays + ((((weekday - today + pastDays) % 7) + 7) % 7);
    for (let fromToday = first; fromToday <= comingDays; fromToday += 7) {
      const startTime = timeOfDay(fromToday, hours, minutes);
      const endTime = startTime + duration * minute;
      const isCancelled = random.chance(0.02);
      const wasOnAir = template.format === "LIVE_STREAM" && !isCancelled && startTime <= now;
      const isOnAir = wasOnAir && endTime > now;
      db.classes.insert({
        ...template,
        startTime,
        endTime,
        isCancelled,
        cancellationNote: isCancelled ? "I have to skip this one, sorry. See you next week!" : null,
        liveStreamStartTime: wasOnAir ? startTime : null,
        liveStreamEndTime: wasOnAir && !isOnAir ? endTime : null,
        streamKey: wasOnAir ? `live-${random.integer(1e8, 1e9)}` : null,
        muxLiveStreamStatus: wasOnAir ? (isOnAir ? "ACTIVE" : "IDLE") : null,
        muxLiveStreamStatusLastUpdated: wasOnAir ? Math.min(endTime, now) : null,
      });
    }
  };

  const common = {
    type: "CLASS",
    isHostedByQuorvale: false,
    isActive: true,
    isCancelled: false,
    cancellationNote: null,
    liveStreamStartTime: null,
    liveStreamEndTime: null,
    streamKey: null,
    muxLiveStreamStatus: null,
    muxLiveStreamStatusLastUpdated: null,
    isVideoUploaded: false,
    isVideoPublic: null,
  } as const;

  for (const gym of db.gyms.all()) {
    for (let index = 0; index < 12; index++) {
      const activityId = random.pick(gym.activityIds);
      schedule(
        {
          ...common,
          ...describe(activityId),
          activityId,
          format: "IN_PERSON",
          gymId: gym.id,
          googlePlaceId: null,
          directions: null,
          instructorId: null,
          instructor: random.chance(0.8) ? random.pick(db.users.all()).firstname : null,
          classDetailId: null,
          repeatRuleId: null,
          dropInPrice: null,
          hasLimitedCapacity: true,
          totalCapacity: random.integer(8, 24),
        },
        pickSlot(),
      );
    }
  }

  const scheduleWeekly = (detail: Readonly<ClassDetailRow>, format: ClassFormat) => {
    const slot = pickSlot();
    const { id: classScheduleId } = db.classSchedules.insert({
      instructorId: detail.instructorId,
      classDetailId: detail.id,
    });
    const time = [slot.hours, slot.minutes].map((part) => String(part).padStart(2, "0")).join(":");
    const rule = db.repeatRules.insert({ classScheduleId, day: weekdays[slot.weekday] ?? "SUNDAY", time });
    const isInPerson = format === "IN_PERSON";
    const { name, photo, description, equipmentNeeded, skillLevel, activityId, instructorId } = detail;
    schedule(
      {
        ...common,
        ...{ name, photo, description, equipmentNeeded, skillLevel, activityId, instructorId, format },
        gymId: null,
        googlePlaceId: isInPerson ? random.pick(placeIds) : null,
        directions: isInPerson ? "Look for the orange flag near the main entrance." : null,
        instructor: null,
        classDetailId: detail.id,
        repeatRuleId: rule.id,
        dropInPrice: isInPerson && random.chance(0.6) ? random.pick([1000, 1200, 1500, 2000]) : null,
        hasLimitedCapacity: isInPerson,
        totalCapacity: isInPerson ? random.integer(6, 20) : null,
      },
      slot,
    );
  };

  const starId = demoUserId("instructor");
  for (const instructor of db.instructors.all()) {
    if (!instructor.isApproved) continue;
    for (let index = 0; index < random.integer(2, 4); index++) {
      const activityId = random.pick(instructor.activityIds);
      const detail = db.classDetails.insert({
        ...describe(activityId),
        instructorId: instructor.id,
        activityId,
        isActive: true,
      });
      scheduleWeekly(detail, random.chance(0.65) ? "LIVE_STREAM" : "IN_PERSON");
      if (instructor.id === starId) scheduleWeekly(detail, index === 0 ? "IN_PERSON" : "LIVE_STREAM");
    }
  }
};
