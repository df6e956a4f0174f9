import {
  validateBoolean,
  validateDayPicker,
  validateFormat,
  validateInteger,
  validateStartTime,
} from "./parsers.ts";

/** One parameter of a route. Only those that a link may fill have a parser. */
export type Parameter<Value> = { readonly parse?: (value: unknown) => Value | undefined };

const parseText = (value: unknown): string | undefined => (typeof value === "string" ? value : undefined);

export const boolean: Parameter<boolean> = { parse: validateBoolean };
export const day: Parameter<number> = { parse: validateDayPicker };
export const format = { parse: validateFormat };
export const integer: Parameter<number> = { parse: validateInteger };
export const startTime: Parameter<number> = { parse: validateStartTime };
export const text: Parameter<string> = { parse: parseText };

/** A number field writes back what was typed. */
export const integerField: Parameter<number | string> = { parse: validateInteger };

/** An id that links hand over as a text and screens as they hold it: compare it as a text. */
export const textId: Parameter<number | string> = { parse: parseText };

/** A parameter that only the app itself passes: no link can fill it, and the web address doesn't show it. */
export const internal = <Value>(): Parameter<Value> => ({});
