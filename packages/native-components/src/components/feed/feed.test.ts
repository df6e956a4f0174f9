import { renderHook } from "@testing-library/react-native";
import type { FeedEntries } from "./Feed.operations";
import { generateIsEntryVisible, getLatestPastEndTime } from "./Feed.utils";
import { useRowLayouts } from "./useRowLayouts";

const NOW = 1000;

test("hides reported entries, and shared classes that are over, inactive or cancelled", () => {
  const createShare = (id: number, overrides: object) => ({
    id,
    isReported: false,
    share: { class: { endTime: NOW + 1, isActive: true, isCancelled: false, ...overrides } },
  });
  const entries = [
    { id: 1, isReported: false, share: null },
    { id: 2, isReported: true, share: null },
    createShare(3, {}),
    createShare(4, { endTime: NOW }),
    createShare(5, { isActive: null }),
    createShare(6, { isCancelled: true }),
    { id: 7, isReported: false, share: { class: null } },
  ] as FeedEntries[number][];
  const isVisible = generateIsEntryVisible(getLatestPastEndTime(entries, NOW));
  expect(entries.filter(isVisible).map(({ id }) => id)).toEqual([1, 3, 7]);
});

test("the first row's layout includes the header above it", async () => {
  const { result } = await renderHook(useRowLayouts);
  result.current.recordHeight("page", 3000);
  result.current.recordHeight(7, 400);
  const rows = [{ id: 7 }, { id: 8 }];
  expect([0, 1].map((index) => result.current.getItemLayout(rows, index))).toMatchObject([
    { length: 3400, offset: 0 },
    { offset: 3400 },
  ]);
});
