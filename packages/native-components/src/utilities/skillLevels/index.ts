/** All of them, in the order in which they are offered. */
export const SKILL_LEVELS = [
  {
    id: "ALL_LEVELS",
    title: "All Levels",
    description: "Anyone can participate. This class can be adjusted to meet the abilities of all viewers",
  },
  {
    id: "EXPERT",
    title: "Expert",
    description: "This class is designed for people that have extensive experience",
  },
  {
    id: "INTERMEDIATE",
    title: "Intermediate",
    description: "This class is designed for people that have some prior experience",
  },
  {
    id: "BEGINNER",
    title: "Beginner",
    description: "This class is designed for people with no previous experience",
  },
] as const;

export type SkillLevel = (typeof SKILL_LEVELS)[number]["id"];

/** Links and later versions of the server may name a level that this version of the app doesn't know. */
export const findSkillLevel = (id: string | null | undefined) =>
  SKILL_LEVELS.find((level) => level.id === id);

/** What a form shows, where no level means all of them. */
export const getSkillLevel = (id: string | null | undefined): string =>
  findSkillLevel(id)?.title ?? "All Levels";
