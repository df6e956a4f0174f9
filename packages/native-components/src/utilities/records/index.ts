/** Parses JSON that comes from outside the app. Returns undefined if the text isn't a valid JSON object. */
export const parseRecord = (json?: string | null): Record<string, unknown> | undefined => {
  try {
    const value: unknown = JSON.parse(json ?? "");
    const isRecord = typeof value === "object" && value !== null && !Array.isArray(value);
    return isRecord ? { ...value } : undefined;
  } catch {
    return undefined;
  }
};

/** Returns a copy of the record without the entry `name`. */
export const omit = <Value>(record: Readonly<Record<string, Value>>, name: string): Record<string, Value> => {
  const { [name]: _, ...others } = record;
  return others;
};
