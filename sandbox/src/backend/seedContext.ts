import type { Tables } from "./backend.ts";
import type { Random } from "./random.ts";
import { day } from "./time.ts";

type SeedInput = { db: Tables; now: number; random: Random; scale: number };

/**
 * Creates the argument of an area's seed function. Each area gets its own random numbers, so that a change to
 * one seed doesn't affect the others.
 */
export const createSeedContext = ({ db, now, random, scale }: SeedInput) => ({
  db,
  now,
  random,

  /** Returns how many records to create. Benchmarks multiply the default count. */
  scaleCount: (defaultCount: number) => Math.round(defaultCount * scale),

  /**
   * Returns a time in Unix seconds. Negative days are in the past. `hours` and `minutes` are local time on
   * this machine.
   */
  getTimeOnDay(daysFromToday: number, hours: number, minutes = 0) {
    const time = new Date(now * 1000);
    time.setDate(time.getDate() + daysFromToday);
    time.setHours(hours, minutes, 0, 0);
    return time.getTime() / 1000;
  },

  /** Returns a random time in the last `maxDays` days. Recent times are more likely. */
  pickRecentTime: (maxDays: number) => now - 1 - Math.floor(random.next() ** 2 * maxDays * day),
});

export type SeedContext = ReturnType<typeof createSeedContext>;
