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
