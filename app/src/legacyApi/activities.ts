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

/** Loads the activities once. If that fails, it returns an empty list, and the next call tries again. */
export const getActivities = (): Promise<Activity[]> => {
  activitiesRequest ??= getClassIcons().catch(() => {
    activitiesRequest = undefined;
    return [];
  });
  return activitiesRequest;
};

/** Loads the activities in advance, before the first screen needs them. */
export const init = (): void => {
  void getActivities();
};

export const getPreferencesFav = async (): Promise<Activity[] | undefined> =>
  facadeState.preferencesFav ?? cacheResponse("preferencesFav", restClient.getPreferencesFav());

export const postPreferences = async (activityIds: number[]): Promise<unknown> => {
  try {
    const response = await restClient.postPreferences(activityIds);
    delete facadeState.preferencesFav;
    // Ignore errors here, because the server has already saved the favorites.
    await getPreferencesFav().catch(() => undefined);
    return response;
  } catch (error) {
    console.warn(`The favorite activities could not be saved: ${error}`);
    throw error;
  }
};
