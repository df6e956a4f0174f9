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

  /** The venue that holds the class; null for an instructor's own class. */
  gymId: number | null;
  /** The place of an instructor's in-person class. */
  googlePlaceId: string | null;
  directions: string | null;
  /** The instructor's user id; the API returns this instructor as `instructor2`. */
  instructorId: number | null;
  /** The name of the instructor, for a class that belongs to a venue. */
  instructor: string | null;
  isHostedByQuorvale: boolean;
  classDetailId: number | null;
  repeatRuleId: number | null;

  startTime: number;
  /** Null while an uploaded video is being processed. */
  endTime: number | null;
  isActive: boolean;
  isCancelled: boolean;
  cancellationNote: string | null;

  /** Cents; null if there is no fee. */
  dropInPrice: number | null;
  hasLimitedCapacity: boolean;
  totalCapacity: number | null;
  inviteeIds: number[];

  liveStreamStartTime: number | null;
  liveStreamEndTime: number | null;
  /** Secret: only the class's instructor may see it. */
  streamKey: string | null;
  muxLiveStreamStatus: MuxLiveStreamStatus | null;
  muxLiveStreamStatusLastUpdated: number | null;
  /** For tests: whether the status of the class only depends on the planned times, not on the live stream. */
  hasPlannedStatus?: boolean;
  isVideoUploaded: boolean;
  isVideoPublic: boolean;
  /** The number of views, including those of signed-out viewers. */
  liveStreamViewersTotal: number;
  /** The sort value for trending classes, from `getTrendScore`. */
  trend: number;
};

/** A template from which an instructor schedules classes. */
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

/** A weekly series of classes. Each weekday and time of the series is a `RepeatRuleRow`. */
export type ClassScheduleRow = { id: number; instructorId: number; classDetailId: number };

export type RepeatRuleRow = {
  id: number;
  classScheduleId: number;
  day: Weekday;
  /** HH:mm in the instructor's local time. */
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
  /** The class's instructor. */
  instructorId: number | null;
  userId: number;
  /** 0 or null if the member gave no rating. */
  rating: number | null;
  streamQualityRating: number | null;
  venueRating: number | null;
  feedback: string | null;
  /**
   * Whether this review is empty, because the member closed the review prompt. It is stored so that the
   * prompt doesn't appear again.
   */
  isDismissal: boolean;
  createdTime: number;
};

export const createClassesTables = () => ({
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
