import { MAX_INT } from "../constants/maxInt.ts";

/**
 * Parsers for the parameters of routes. They accept any value, because links pass strings, and screens also
 * pass the values of their forms. For an invalid value, they return undefined or a default value.
 */
const SECONDS_PER_DAY = 24 * 60 * 60;
const MAX_DAYS_AHEAD = 7;

const isNumeric = (value: unknown): value is number | string =>
  (typeof value === "number" || typeof value === "string") && Number.isFinite(Number(value));

export const validateInteger = (value: unknown): number | undefined => {
  const integer = Number.parseInt(String(value), 10);
  return Number.isNaN(integer) ? undefined : integer;
};

/** Returns undefined for an id that no record can have, because the API doesn't accept such a number. */
export const validateRecordId = (value: unknown): number | undefined => {
  const id = validateInteger(value);
  return id !== undefined && Math.abs(id) <= MAX_INT ? id : undefined;
};

export const validateBoolean = (value: unknown): boolean => value !== "false" && Boolean(value);

const formats = ["inPerson", "onDemand", "venue", "virtual"] as const;

export const validateFormat = (value: unknown): (typeof formats)[number] | undefined =>
  formats.find((format) => format === value);

/**
 * Returns the start of the given day in Unix seconds. The day picker offers today and the next seven days.
 * For any other value, returns the start of today.
 */
export const validateDayPicker = (value: unknown): number => {
  const today = new Date();
  today.setHours(0, 0, 0, 0);
  const lastDay = new Date(today);
  lastDay.setDate(today.getDate() + MAX_DAYS_AHEAD);

  const day = new Date(isNumeric(value) ? Number(value) * 1000 : today);
  const isOffered = day >= today && day <= lastDay;
  return (isOffered ? day : today).setHours(0, 0, 0, 0) / 1000;
};

export const validateStartTime = (value: unknown): number =>
  isNumeric(value) ? Number(value) : Math.floor(Date.now() / 1000) + SECONDS_PER_DAY;

/** Creates the change handler of a number field. It passes only the digits to `setter`, as a string. */
export const generateSetIntegerAsString =
  ({ setter }: { setter: (digits: string) => void }) =>
  (text?: string | null): void =>
    setter((text ?? "").replace(/[^0-9]/g, ""));
