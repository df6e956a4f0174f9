import { defineTable } from "../../backend/table.ts";
import type { City } from "../../schema.generated.ts";

/** A city that users can choose as their home location. */
export type CityRow = Required<Omit<City, "__typename">> & { id: number };

export type InstructorSuggestionRow = {
  id: number;
  userId: number;
  firstname: string;
  lastname: string;
  instagramUsername: string | null;
  phoneNumber: string | null;
  additionalInformation: string | null;
};

export const createSettingsTables = () => ({
  cities: defineTable<CityRow>()("City"),
  instructorSuggestions: defineTable<InstructorSuggestionRow>()("InstructorSuggestion"),
});
