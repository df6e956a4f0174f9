import { type Activity, restClient } from "../restClient";
import { cacheResponse, facadeState } from "./facadeState";

export const getClassIcons = async (): Promise<Activity[]> => {
  try {
    const activities = await restClient.getActivities();
    facadeState.classIconsDict = Object.fromEntries(activities.map(({ id, name }) => [id, name]));
    facadeState.classIcons = activities;
    return activities;
  } catch (error) {
    facadeState.classIcons = [];
    console.warn(`The activities could not be loaded: ${error}`);
    throw error;
  }
};

let activitiesRequest: Promise<Activity[]> | undefined;

/** Loads the activities once. When that fails the list is empty, and the next caller has it loaded again. */
export const getActivities = (): Promise<Activity[]> => {
  activitiesRequest ??= getClassIcons().catch(() => {
    activitiesRequest = undefined;
    return [];
  });
  return activitiesRequest;
};

/** Has the activities at hand before the first screen wants them. */
export const init = (): void => {
  void getActivities();
};

export const getPreferencesFav = async (): Promise<Activity[] | undefined> =>
  facadeState.preferencesFav ?? cacheResponse("preferencesFav", restClient.getPreferencesFav());

export const postPreferences = async (activityIds: number[]): Promise<unknown> => {
  try {
    const response = await restClient.postPreferences(activityIds);
    delete facadeState.preferencesFav;
    // They are saved, also when they can't be read again now.
    await getPreferencesFav().catch(() => undefined);
    return response;
  } catch (error) {
    console.warn(`The favourite activities could not be saved: ${error}`);
    throw error;
  }
};
