import { getVisibleVisitors } from "./Visitors.utils";

test.each([
  { fetched: 10, remaining: 7, screenWidth: 375, shown: 5, total: 12 },
  { fetched: 5, remaining: 0, screenWidth: 375, shown: 5, total: 5 },
  { fetched: 10, remaining: 1200, screenWidth: 360, shown: 4, total: 1204 },
  { fetched: 10, remaining: 20, screenWidth: 1000, shown: 10, total: 30 },
])(
  "shows $shown of $total visitors on a screen that is $screenWidth points wide",
  ({ fetched, remaining, screenWidth, shown, total }) => {
    const row = getVisibleVisitors({ screenWidth, total, visitors: Array(fetched).fill("Ann") });
    expect([row.shown.length, row.remaining]).toEqual([shown, remaining]);
  },
);
