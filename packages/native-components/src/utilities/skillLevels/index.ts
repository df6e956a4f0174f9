/** All skill levels, in the order in which they are shown. */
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

/**
 * Returns the skill level with the given id, or undefined if this version of the app doesn't know it. The id
 * may come from a link or from a newer version of the server.
 */
export const findSkillLevel = (id: string | null | undefined) =>
  SKILL_LEVELS.find((level) => level.id === id);

/** Returns the title of a skill level for a form. If no level is selected, the class is for all levels. */
export const getSkillLevel = (id: string | null | undefined): string =>
  findSkillLevel(id)?.title ?? "All Levels";
