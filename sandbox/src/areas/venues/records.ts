import { defineTable } from "../../backend/table.ts";
import type { BusinessHours } from "../../schema.generated.ts";

/** A venue. The API returns it as `Gym2` or, in a class, as `Gym`. */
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
  /** The number of visits per month that a plan includes; -1 means unlimited */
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

export const createVenuesTables = () => ({
  gyms: defineTable<GymRow>()(["Gym", "Gym2"]),
  amenities: defineTable<AmenityRow>()("Amenity"),
  gymReviews: defineTable<GymReviewRow>()("GymReview", { order: "createdTime", by: ["gymId", "userId"] }),
});
