import type { Activities } from "./ActivityPicker.operations";

/** Returns the activities whose name contains the search text, ignoring case. */
export const filterActivities = (activities: Activities, search: string): Activities =>
  activities.filter(({ name }) => (name ?? "").toLowerCase().includes(search.toLowerCase()));
