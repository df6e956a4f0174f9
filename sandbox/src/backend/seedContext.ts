import type { Tables } from "./backend.ts";
import type { Random } from "./random.ts";

type SeedInput = { db: Tables; now: number; random: Random; scale: number };

/**
 * Creates the argument of an area's seed function. Each area gets its own random numbers, so that a change to
 * one seed doesn't affect the others.
 */
export const createSeedContext = ({ db, now, random: areaRandom, scale }: SeedInput) => {
  /**
   * Returns a time in Unix seconds. Negative days are in the past. `hours` and `minutes` are local time on
   * this machine.
   */
  const getTimeOnDay = (daysFromToday: number, hours = 0, minutes = 0): number => {
    const time = new Date(now * 1000);
    time.setDate(time.getDate() + daysFromToday);
    time.setHours(hours, minutes, 0, 0);
    return time.getTime() / 1000;
  };

  return {
    db,
    now,
    /** Only for records of which there are equally many at any time. All others need their own generator. */
    random: areaRandom,
    getTimeOnDay,

    /** Returns how many records to create. Benchmarks multiply the default count. */
    scaleCount: (defaultCount: number) => Math.round(defaultCount * scale),

    /**
     * Returns a random time in the last `maxDays` days before today. Recent times are more likely. There are
     * none today, because their order among the classes would depend on the hour.
     */
    pickRecentTime: (maxDays: number, random = areaRandom) =>
      getTimeOnDay(0, 0, -1 - Math.floor(random.next() ** 2 * maxDays * 24 * 60)),
  };
};

export type SeedContext = ReturnType<typeof createSeedContext>;
