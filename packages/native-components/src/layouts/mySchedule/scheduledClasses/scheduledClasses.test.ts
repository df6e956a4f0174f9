import dayjs from "dayjs";
import { getDaySections } from "../../../utilities/times";
import { getScheduledInput } from "./ScheduledClasses.utils";

const at = (text: string) => dayjs(text).unix();

test("classes stand under their days, in the server's order", () => {
  const times = [
    "2026-03-05T10:15",
    "2026-03-05T19:00",
    "2026-03-06T07:00",
    "2026-03-12T07:00",
    "2026-03-05T20:00",
  ];
  const classes = times.map((text) => ({ startTime: at(text) }));
  expect(
    getDaySections(classes, at("2026-03-05"), "dddd").map(({ data, title }) => [title, data.length]),
  ).toEqual([
    ["Today", 2],
    ["Tomorrow", 1],
    ["Thursday", 1],
    ["Today", 1],
  ]);
});

test("a class that has just begun is still asked for", () => {
  const input = getScheduledInput({ latitude: null, longitude: null, now: at("2026-03-05T10:40") });
  expect(input.startTimeRange).toEqual({ end: at("2026-03-13T10:40"), start: at("2026-03-05T10:00") });
});
