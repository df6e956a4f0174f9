import type { Tables } from "./backend.ts";
import type { Random } from "./random.ts";
import { day } from "./time.ts";

type SeedInput = { db: Tables; now: number; random: Random; scale: number };

/** What an area's seed works with. Every area has its own random numbers, so that a change leaves the others alone. */
export const createSeedContext = ({ db, now, random, scale }: SeedInput) => ({
  db,
  now,
  random,

  /** How many of something to make: the benchmark asks for more of everything. */
  scaleCount: (defaultCount: number) => Math.round(defaultCount * scale),

  /** A time of day, some days from today (negative: ago), on the clock of this machine. */
  getTimeOfDay(daysFromToday: number, hours: number, minutes = 0) {
    const time = new Date(now * 1000);
    time.setDate(time.getDate() + daysFromToday);
    time.setHours(hours, minutes, 0, 0);
    return time.getTime() / 1000;
  },

  /** A moment in the past, at most so many days ago, with more of them lately. */
  pickRecentTime: (maxDays: number) => now - 1 - Math.floor(random.next() ** 2 * maxDays * day),
});

export type SeedContext = ReturnType<typeof createSeedContext>;
