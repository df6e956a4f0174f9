/*
 * Fills the tables with demo classes and, in a second step, with reviews of them. Users,
 * activities, venues and instructors have to exist first, because the classes are built from their
 * rows. Weekly classes are only collected while the code goes through venues and instructors, and
 * get inserted at the very end; one-off classes and videos are inserted at once. Class ids depend
 * on the order of these inserts, and an id also selects the random values of its class, so moving
 * a step changes the data after it. The reviews are based on bookings, which therefore have to be
 * stored between the two steps.
 */
import { getPhotoUrl } from "../../backend/photos.ts";
import { createRandom, type Random } from "../../backend/random.ts";
import type { SeedContext } from "../../backend/seedContext.ts";
import { sortBy, sortById } from "../../backend/sorting.ts";
import { hour, minute } from "../../backend/time.ts";
import { getDemoUserId } from "../accounts/demoAccounts.ts";
import { isRatedLow } from "../instructors/rules.ts";
import { activityCatalog } from "./activities.ts";
import type { ClassDetailRow, ClassRow } from "./records.ts";
import { getTrendScore } from "./rules.ts";
import { classDefaults, weekdays } from "./scheduling.ts";

/**
 * The weekly loop runs from week -9 to week 1, so it covers 63 days back to 13 days ahead. The
 * same numbers limit how old uploaded videos are and how far ahead venue events take place.
 */
const pastWeeks = 9;
const upcomingWeeks = 2;
/**
 * A repeated entry is more likely to be picked: "ALL_LEVELS" fills two of the five places.
 */
const skillLevels = ["ALL_LEVELS", "ALL_LEVELS", "BEGINNER", "INTERMEDIATE", "EXPERT"] as const;

/** The places where instructors hold in-person classes. The place search also finds them. */
const places = [
  ["meridian-hill-park", "Meridian Hill Park", "16th St NW", "Washington", "DC", 38.9213, -77.0357],
  ["lincoln-park", "Lincoln Park", "1100 East Capitol St", "Washington", "DC", 38.8897, -76.9906],
  ["yards-park", "The Yards Park", "355 Water St SE", "Washington", "DC", 38.8731, -77.0008],
  [
    "waterfront-park",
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
  ["rock-creek", "Rock Creek Park Tennis Courts", "5220 16th St NW", "Washington", "DC", 38.955, -77.0389],
  ["banneker-field", "Banneker Field", "2500 Georgia Ave NW", "Washington", "DC", 38.923, -77.0231],
  ["union-hall", "Union Community Hall", "1240 4th St NE", "Washington", "DC", 38.9075, -76.9975],
  ["shaw-library", "Shaw Library, Room 2", "1630 7th St NW", "Washington", "DC", 38.9123, -77.0222],
  ["penrose-square", "Penrose Square", "2503 Columbia Pike", "Arlington", "VA", 38.8626, -77.0862],
  ["waterfront-pier", "Old Town Pier", "1 King St", "Alexandria", "VA", 38.8046, -77.0395],
  ["bethesda-green", "Bethesda Green", "4825 Cordell Ave", "Bethesda", "MD", 38.9897, -77.0985],
] as const;

/**
 * Keeps `repeatRuleId`, because all classes of a series share it. The omitted fields differ for
 * each class, and `addClass` fills them in.
 */
type Template = Omit<ClassRow, "id" | "startTime" | "endTime">;
/**
 * The time at which a class takes place every week. Its weekday is counted from today (0 to 6), so that
 * everybody's next classes are the same on every day. `duration` is in minutes.
 */
type WeeklyTime = { daysFromToday: number; hours: number; minutes: number; duration: number };

/**
 * Repeated values work as weights, so 7, 12 and 18 o'clock are twice as likely as 6. Adding or
 * removing a draw here also changes everything that the caller draws later from the same
 * generator.
 */
const pickWeeklyTime = (random: Random): WeeklyTime => ({
  daysFromToday: random.integer(0, 6),
  hours: random.pick([6, 7, 7, 8, 9, 12, 12, 17, 18, 18, 19, 20]),
  minutes: random.pick([0, 0, 0, 15, 30, 30]),
  duration: random.pick([30, 45, 45, 60, 60, 75]),
});

/** Returns the next time that is a multiple of five minutes. */
const roundUpToFiveMinutes = (time: number): number => (Math.floor(time / (5 * minute)) + 1) * 5 * minute;

export const seedClasses = ({ db, now, getTimeOnDay, pickRecentTime }: SeedContext) => {
  for (const [id, name, address, city, state, lat, long] of places) {
    db.googlePlaces.insert({ id, name, address, city, state, lat, long });
  }
  const placeIds = places.map(([id]) => id);
  const demoInstructorId = getDemoUserId("instructor");
  const userIds = db.users.all().map(({ id }) => id);

  // An activity without an entry in the catalog still gets usable texts, made from its own name.
  // Photo names end in a number from 1 to 9, so each icon name needs nine photos.
  const pickClassTexts = (random: Random, activityId: number) => {
    const activity = db.activities.getOrThrow(activityId);
    const texts = activityCatalog[activity.name];
    return {
      name: random.pick(texts?.classNames ?? [activity.name]),
      description: texts?.description ?? activity.name,
      equipmentNeeded: texts?.equipment ?? null,
      photo: getPhotoUrl("classes", `${activity.iconName}-${random.integer(1, 9)}`),
      skillLevel: random.pick(skillLevels),
    };
  };

  /**
   * Returns the fields of the live stream, if the class has started. The demo instructor's current class
   * isn't live yet, so that its stream can be started in the app.
   */
  const getStreamFields = (
    random: Random,
    { format, instructorId }: Template,
    startTime: number,
    endTime: number,
  ) => {
    const isLate = endTime > now && instructorId === demoInstructorId;
    // The empty result leaves the values from `classDefaults` in place: no stream times and a
    // trend of 0.
    if (format !== "LIVE_STREAM" || startTime > now || isLate) return {};
    // The third power favours small audiences. A draw of 0.5 gives 20 + 0.125 * 180 = 42.5,
    // rounded up to 43, while numbers near 200 need a draw close to 1.
    const liveStreamViewersTotal = Math.ceil(20 + random.next() ** 3 * 180);
    // While the class is still running, the end of the stream must be null, or `isLiveNow` would
    // return false. The status update is capped at the current time, so that it never lies in the
    // future. Only finished streams can have a private video, about one in twenty.
    return {
      liveStreamStartTime: startTime,
      liveStreamEndTime: endTime > now ? null : endTime,
      streamKey: `live-${random.integer(1e8, 1e9)}`,
      muxLiveStreamStatus: endTime > now ? ("ACTIVE" as const) : ("IDLE" as const),
      muxLiveStreamStatusLastUpdated: Math.min(endTime, now),
      isVideoPublic: endTime > now || random.chance(0.95),
      liveStreamViewersTotal,
      trend: getTrendScore(startTime, liveStreamViewersTotal),
    };
  };
  const addClass = (template: Template, startTime: number, duration: number, cancelledShare = 0) => {
    // The id is needed before the insert, because it is the key of the random generator. Counting
    // the rows only gives a free id as long as ids run from 1 without gaps, so no class may be
    // deleted during seeding.
    const id = db.classes.size + 1;
    const random = createRandom(`class ${id}`);
    const isCancelled = random.chance(cancelledShare);
    const endTime = startTime + duration * minute;
    // The stream fields have to follow the template, whose defaults they replace. A cancelled
    // class gets none of them, so it never looks as if it had been streamed.
    db.classes.insert({
      id,
      ...template,
      startTime,
      endTime,
      ...(isCancelled
        ? { isCancelled, cancellationNote: "I have to skip this one, sorry. See you next week!" }
        : getStreamFields(random, template, startTime, endTime)),
    });
  };

  const weeklyClasses: { template: Template; time: WeeklyTime }[] = [];

  for (const gym of db.gyms.all()) {
    const random = createRandom(`classes of venue ${gym.id}`);
    const createVenueTemplate = (): Template => {
      const activityId = random.pick(gym.activityIds);
      return {
        ...classDefaults,
        ...pickClassTexts(random, activityId),
        activityId,
        format: "IN_PERSON",
        gymId: gym.id,
        googlePlaceId: null,
        directions: null,
        instructorId: null,
        instructor: random.chance(0.8) ? db.users.getOrThrow(random.pick(userIds)).firstname : null,
        classDetailId: null,
        repeatRuleId: null,
        dropInPrice: null,
        hasLimitedCapacity: true,
        totalCapacity: random.integer(8, 24),
      };
    };
    // Together with the open gym below, each venue gets 12 weekly entries, which become 132
    // classes over the 11 weeks.
    for (let index = 0; index < 11; index++) {
      weeklyClasses.push({ template: createVenueTemplate(), time: pickWeeklyTime(random) });
    }
    const openTime = {
      type: "OPEN",
      name: "Open Gym",
      hasLimitedCapacity: false,
      totalCapacity: null,
    } as const;
    // The later values win: `openTime` replaces the name and capacity of the template, and 120
    // minutes replace the drawn duration.
    weeklyClasses.push({
      template: { ...createVenueTemplate(), ...openTime },
      time: { ...pickWeeklyTime(random), duration: 120 },
    });
    if (random.chance(0.3)) {
      const event = { type: "EVENT", name: `Open House at ${gym.name}` } as const;
      addClass(
        { ...createVenueTemplate(), ...event },
        getTimeOnDay(random.integer(1, upcomingWeeks * 7), 11),
        180,
      );
    }
    // Some venues have a class that starts in a few minutes, so that there is always a class to check in for.
    if (gym.id % 3 === 1) addClass(createVenueTemplate(), now + random.integer(5, 25) * minute, 45);
  }

  /** Returns the values of a class from an instructor's template, without the start and end time. */
  const createTemplateFromDetail = (
    random: Random,
    { id: classDetailId, isActive: _, ...values }: Readonly<ClassDetailRow>,
    format: ClassRow["format"],
  ): Template => {
    const isInPerson = format === "IN_PERSON";
    // The template's id is passed on as `classDetailId` and must not stay in the values as `id`,
    // because `addClass` spreads the template after the new id and would overwrite it.
    return {
      ...classDefaults,
      ...values,
      format,
      gymId: null,
      googlePlaceId: isInPerson ? random.pick(placeIds) : null,
      directions: isInPerson ? "Look for the orange flag near the main entrance." : null,
      instructor: null,
      isHostedByQuorvale: isInPerson && random.chance(0.3),
      classDetailId,
      repeatRuleId: null,
      dropInPrice: isInPerson && random.chance(0.6) ? random.pick([1000, 1200, 1500, 2000]) : null,
      hasLimitedCapacity: isInPerson,
      totalCapacity: isInPerson ? random.integer(6, 20) : null,
      inviteeIds: random.chance(0.1) ? random.sample(userIds, 3) : [],
    };
  };
  const addWeeklySeries = (random: Random, detail: Readonly<ClassDetailRow>, format: ClassRow["format"]) => {
    const weeklyTime = pickWeeklyTime(random);
    const { id: classScheduleId } = db.classSchedules.insert({
      instructorId: detail.instructorId,
      classDetailId: detail.id,
    });
    // Pads both parts to two digits, as in "07:00", which is the format that `createClassSchedule`
    // demands.
    const time = [weeklyTime.hours, weeklyTime.minutes]
      .map((part) => String(part).padStart(2, "0"))
      .join(":");
    // The rule needs a real weekday, so it is derived from the date. If today is a Wednesday, 5
    // days from today gives "MONDAY". `Date` expects milliseconds, but times here are in seconds.
    const weekday = new Date(getTimeOnDay(weeklyTime.daysFromToday) * 1000).getDay();
    const rule = db.repeatRules.insert({ classScheduleId, day: weekdays[weekday] ?? "SUNDAY", time });
    weeklyClasses.push({
      template: { ...createTemplateFromDetail(random, detail, format), repeatRuleId: rule.id },
      time: weeklyTime,
    });
  };
  const addUploadedVideo = (random: Random, detail: Readonly<ClassDetailRow>, isProcessing = false) => {
    // Going back one more hour lets the 30-minute video end half an hour before the picked time.
    const startTime = isProcessing ? now - 5 * minute : pickRecentTime(pastWeeks * 7, random) - hour;
    const liveStreamViewersTotal = isProcessing ? 0 : random.integer(0, 60);
    const endTime = isProcessing ? null : startTime + 30 * minute;
    // Doesn't use `addClass`, which would always set an end time and derive the stream fields from
    // the current time.
    db.classes.insert({
      ...createTemplateFromDetail(random, detail, "LIVE_STREAM"),
      startTime,
      endTime,
      liveStreamViewersTotal,
      isVideoUploaded: true,
      liveStreamStartTime: isProcessing ? null : startTime,
      liveStreamEndTime: endTime,
      trend: getTrendScore(isProcessing ? null : startTime, liveStreamViewersTotal),
    });
  };

  for (const instructor of db.instructors.all()) {
    if (!instructor.isApproved) continue;
    const random = createRandom(`classes of instructor ${instructor.id}`);
    const detailCount = instructor.id === demoInstructorId ? 4 : random.integer(2, 4);
    for (let index = 0; index < detailCount; index++) {
      const activityId = random.pick(instructor.activityIds);
      const detail = db.classDetails.insert({
        ...pickClassTexts(random, activityId),
        instructorId: instructor.id,
        activityId,
        isActive: true,
      });
      addWeeklySeries(random, detail, random.chance(0.65) ? "LIVE_STREAM" : "IN_PERSON");
      if (random.chance(0.3)) addUploadedVideo(random, detail);
      // Only the demo instructor gets a second series and a certain video for each template. The
      // first template adds an in-person series and a video that is still being processed; the
      // other three add online series and finished videos.
      if (instructor.id !== demoInstructorId) continue;
      addWeeklySeries(random, detail, index === 0 ? "IN_PERSON" : "LIVE_STREAM");
      addUploadedVideo(random, detail, index === 0);
    }
  }

  // Adds online classes for the next 12 hours. One starts every 20 minutes, so that some classes are always
  // live.
  const details = db.classDetails
    .all()
    .filter(({ instructorId }) => instructorId !== demoInstructorId && !isRatedLow(db, instructorId));
  // Classes last 45 minutes, so neighbours overlap. At 10:02, the first two offsets give starts at
  // 9:25 and 9:45, and both are live. The key contains the offset instead of the time, so the
  // picks don't depend on the hour of seeding.
  for (let minutesFromNow = -40; minutesFromNow < 12 * 60; minutesFromNow += 20) {
    const random = createRandom(`online class ${minutesFromNow}`);
    addClass(
      createTemplateFromDetail(random, random.pick(details), "LIVE_STREAM"),
      roundUpToFiveMinutes(now + minutesFromNow * minute),
      45,
    );
  }
  // Starts more than 8 and at most 13 minutes from now, so the demo instructor always has an
  // online class coming up.
  const [ownDetail] = db.classDetails.findBy("instructorId", demoInstructorId);
  if (ownDetail)
    addClass(
      createTemplateFromDetail(createRandom("own class"), ownDetail, "LIVE_STREAM"),
      roundUpToFiveMinutes(now + 8 * minute),
      45,
    );

  // The weekly classes come last, in the order of their times. How many of today's classes are over depends on
  // the hour. Their check-ins and reviews then get the highest ids, and all other records keep theirs.
  const classesOfWeek = sortBy(weeklyClasses, [
    { value: ({ time }) => time.daysFromToday },
    { value: ({ time }) => time.hours * 60 + time.minutes },
  ]);
  for (let week = -pastWeeks; week < upcomingWeeks; week++) {
    for (const { template, time } of classesOfWeek) {
      const startTime = getTimeOnDay(week * 7 + time.daysFromToday, time.hours, time.minutes);
      // Only these weekly classes can be cancelled, about one in fifty.
      addClass(template, startTime, time.duration, 0.02);
    }
  }
};

/**
 * Texts are picked independently of the rating, so each has to suit any rating from 3 to 5.
 */
const feedbacks = [
  "Loved the playlist and the clear cues.",
  "Hard, but in a good way. I'll be back.",
  "The stretch at the end saved my back.",
  "A little fast for me, though the easier versions helped.",
  "Best hour of my week!",
  "Great energy. I would have liked a longer warm-up.",
  "You explain things so well, thank you.",
  "Finally a class where I don't feel like a beginner.",
];

/** Adds reviews by some of the members who booked a class. */
export const seedClassReviews = ({ db, now }: SeedContext) => {
  // Sorting by id makes the review ids follow the order in which the classes were added.
  for (const { id: classId, instructorId, gymId, endTime } of sortById(db.classes.all({ to: now - hour }))) {
    if (endTime === null) continue;
    for (const { id: bookingId, userId } of db.bookings.findBy("classId", classId)) {
      const random = createRandom(`review for booking ${bookingId}`);
      if (!random.chance(instructorId === null ? 0.04 : 0.15)) continue;
      // Inserts the row directly instead of calling `reviewClass`, so instructors get no
      // notifications. For a class that ended 3 hours ago, a draw of 10 hours would lie in the
      // future, so the current time is used.
      db.classReviews.insert({
        classId,
        userId,
        instructorId,
        rating: random.pick([3, 4, 4, 5, 5, 5, 5]),
        streamQualityRating: gymId === null ? random.integer(3, 5) : null,
        venueRating: null,
        feedback: random.chance(0.6) ? random.pick(feedbacks) : null,
        isDismissal: false,
        createdTime: Math.min(endTime + random.integer(1, 20) * hour, now),
      });
    }
  }
};
