import {
  validateBoolean,
  validateDayPicker,
  validateFormat,
  validateInteger,
  validateStartTime,
} from "./parsers.ts";

/** A parameter of a route. Only parameters that a link may set have a parser. */
export type Parameter<Value> = { readonly parse?: (value: unknown) => Value | undefined };

const parseText = (value: unknown): string | undefined => (typeof value === "string" ? value : undefined);

export const boolean: Parameter<boolean> = { parse: validateBoolean };
export const day: Parameter<number> = { parse: validateDayPicker };
export const format = { parse: validateFormat };
export const integer: Parameter<number> = { parse: validateInteger };
export const startTime: Parameter<number> = { parse: validateStartTime };
export const text: Parameter<string> = { parse: parseText };

/** An integer that the user can edit. While they type, the parameter contains the text of the field. */
export const integerField: Parameter<number | string> = { parse: validateInteger };

/** An id that links pass as a string, and screens perhaps as a number. Convert it to a string before comparing it. */
export const textId: Parameter<number | string> = { parse: parseText };

/** A parameter that only the app itself passes. Links can't set it, and the browser's URL doesn't show it. */
export const internal = <Value>(): Parameter<Value> => ({});
