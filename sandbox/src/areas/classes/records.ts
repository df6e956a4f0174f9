import { defineTable } from "../../backend/table.ts";
import type {
  ClassFormat,
  ClassSkillLevel,
  ClassType,
  MuxLiveStreamStatus,
  Weekday,
} from "../../schema.generated.ts";

export type ActivityRow = { id: number; name: string; icon: string; iconName: string };

export type ClassRow = {
  id: number;
  name: string;
  description: string;
  photo: string | null;
  type: ClassType;
  format: ClassFormat;
  activityId: number;
  skillLevel: ClassSkillLevel | null;
  equipmentNeeded: string | null;

  /** The venue of a venue's class; null for a class that an instructor holds */
  gymId: number | null;
  /** The place of an instructor's in-person class */
  googlePlaceId: string | null;
  directions: string | null;
  /** Answers `instructor2` */
  instructorId: number | null;
  /** The instructor's name in free text, as a venue gives it */
  instructor: string | null;
  isHostedByQuorvale: boolean;
  classDetailId: number | null;
  repeatRuleId: number | null;

  startTime: number;
  /** Null while an uploaded video is processed */
  endTime: number | null;
  isActive: boolean;
  isCancelled: boolean;
  cancellationNote: string | null;

  /** Cents; null when there is no fee */
  dropInPrice: number | null;
  hasLimitedCapacity: boolean;
  totalCapacity: number | null;
  inviteeIds: number[];

  liveStreamStartTime: number | null;
  liveStreamEndTime: number | null;
  /** A secret of the class's own instructor */
  streamKey: string | null;
  muxLiveStreamStatus: MuxLiveStreamStatus | null;
  muxLiveStreamStatusLastUpdated: number | null;
  /** For tests: `status` and `isOver` follow the planned times, whatever the stream does */
  hasPlannedStatus?: boolean;
  isVideoUploaded: boolean;
  isVideoPublic: boolean;
  /** Every viewing counts, also those of signed-out people */
  liveStreamViewersTotal: number;
  /** How much the class is talked about: see `getTrendScore` */
  trend: number;
};

/** A template, from which an instructor schedules classes. */
export type ClassDetailRow = {
  id: number;
  instructorId: number;
  name: string;
  photo: string | null;
  description: string;
  equipmentNeeded: string | null;
  skillLevel: ClassSkillLevel | null;
  activityId: number;
  isActive: boolean;
};

/** A weekly series; each of its weekdays has a rule. */
export type ClassScheduleRow = { id: number; instructorId: number; classDetailId: number };

export type RepeatRuleRow = {
  id: number;
  classScheduleId: number;
  day: Weekday;
  /** HH:mm in the instructor's local time */
  time: string;
};

export type GooglePlaceRow = {
  id: string;
  name: string;
  address: string;
  city: string;
  state: string;
  lat: number;
  long: number;
};

export type ClassReviewRow = {
  id: number;
  classId: number;
  /** The class's instructor */
  instructorId: number | null;
  userId: number;
  /** 0 and null mean that none was given */
  rating: number | null;
  streamQualityRating: number | null;
  venueRating: number | null;
  feedback: string | null;
  /** The member only closed the question: it won't be asked again, and there is nothing to show */
  isDismissal: boolean;
  createdTime: number;
};

export const classesTables = () => ({
  activities: defineTable<ActivityRow>()("Activity"),
  classes: defineTable<ClassRow>()("Class", {
    order: "startTime",
    by: ["instructorId", "gymId", "classDetailId", "repeatRuleId"],
    rankedBy: ["liveStreamViewersTotal", "trend"],
  }),
  classDetails: defineTable<ClassDetailRow>()("ClassDetail", { by: ["instructorId"] }),
  classSchedules: defineTable<ClassScheduleRow>()("ClassSchedule"),
  repeatRules: defineTable<RepeatRuleRow>()("RepeatRule"),
  googlePlaces: defineTable<GooglePlaceRow>()("GooglePlace"),
  classReviews: defineTable<ClassReviewRow>()("ClassReview", {
    order: "createdTime",
    by: ["classId", "instructorId", "userId"],
  }),
});
