import type { Activities } from "./ActivityPicker.operations";

/** Returns the activities whose name contains the search text, ignoring upper and lower case. */
export const filterActivities = (activities: Activities, search: string): Activities =>
  activities.filter(({ name }) => (name ?? "").toLowerCase().includes(search.toLowerCase()));
