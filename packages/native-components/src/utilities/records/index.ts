/** The record that a JSON text from outside holds; none when it holds anything else. */
export const parseRecord = (json?: string | null): Record<string, unknown> | undefined => {
  try {
    const value: unknown = JSON.parse(json ?? "");
    const isRecord = typeof value === "object" && value !== null && !Array.isArray(value);
    return isRecord ? { ...value } : undefined;
  } catch {
    return undefined;
  }
};

/** A copy without one of the entries. */
export const omit = <Value>(record: Readonly<Record<string, Value>>, name: string): Record<string, Value> => {
  const { [name]: _, ...others } = record;
  return others;
};
