import { defineTable } from "../../backend/table.ts";
import type { BusinessHours } from "../../schema.generated.ts";

/** A venue. It answers both `Gym2` and, within a class, `Gym`. */
export type GymRow = {
  id: number;
  name: string;
  description: string;
  checkinInstructions: string | null;
  knowBeforeYouGo: string | null;
  address: string;
  city: string;
  state: string;
  zip: string;
  latitude: number;
  longitude: number;
  backgroundImage: string;
  backgroundImages: string[];
  phoneNumber: string | null;
  businessHours: BusinessHours;
  isOpen: boolean;
  isOpenNotes: string | null;
  isElite: boolean;
  isFree: boolean;
  allowFreeCheckins: boolean;
  /** Visits that a plan allows in a month; -1 is unlimited */
  monthlyVisits: number;
  scheduleURL: string | null;
  amenityIds: number[];
  activityIds: number[];
};

export type AmenityRow = { id: number; name: string };

export type GymReviewRow = {
  id: number;
  gymId: number;
  userId: number;
  rating: number;
  comment: string;
  createdTime: number;
};

export const venuesTables = () => ({
  gyms: defineTable<GymRow>()(["Gym", "Gym2"]),
  amenities: defineTable<AmenityRow>()("Amenity"),
  gymReviews: defineTable<GymReviewRow>()("GymReview", { order: "createdTime", by: ["gymId", "userId"] }),
});
