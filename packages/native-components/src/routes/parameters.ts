import {
  validateBoolean,
  validateDayPicker,
  validateFormat,
  validateInteger,
  validateRecordId,
  validateStartTime,
} from "./parsers.ts";

/** A parameter of a route. Without `parse`, links can't set it. */
export type Parameter<Value> = { readonly parse?: (value: unknown) => Value | undefined };

const parseText = (value: unknown): string | undefined => (typeof value === "string" ? value : undefined);

export const boolean: Parameter<boolean> = { parse: validateBoolean };
export const day: Parameter<number> = { parse: validateDayPicker };
export const format = { parse: validateFormat };
export const integer: Parameter<number> = { parse: validateInteger };
export const recordId: Parameter<number> = { parse: validateRecordId };
export const startTime: Parameter<number> = { parse: validateStartTime };
export const text: Parameter<string> = { parse: parseText };

/**
 * An integer that the user can edit in a text field. While they are typing, the parameter contains the text
 * of that field.
 */
export const integerField: Parameter<number | string> = { parse: validateInteger };

/**
 * An id that may be a string or a number. Links pass strings, but screens may pass numbers. So convert it to
 * a string before you compare it.
 */
export const textId: Parameter<number | string> = { parse: parseText };

/**
 * Defines a parameter that only the app itself can pass. Links can't set it, and it doesn't appear in the
 * browser's URL.
 */
export const internal = <Value>(): Parameter<Value> => ({});
