import type { Activities } from "./ActivityPicker.operations";

/** The activities whose name holds the searched text, however it is written. */
export const filterActivities = (activities: Activities, search: string): Activities =>
  activities.filter(({ name }) => (name ?? "").toLowerCase().includes(search.toLowerCase()));
