import { analyticsClient } from "@quorvale/device";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { restClient } from "../restClient";
import { cacheResponse, facadeState } from "./facadeState";
import { getOptionalPosition } from "./position";

type ClassFilters = {
  gymid?: number | null;
  within?: number | null;
  from?: number | null;
  to?: number | null;
  /** Ids, separated by commas. */
  activities?: string | null;
  search?: string | null;
  skip?: number | null;
  dropInFilter?: boolean | null;
  primeFilter?: boolean | null;
  favFilter?: boolean | null;
  limit?: number | null;
};

export const getClasses = async (filters: ClassFilters): Promise<unknown> =>
  restClient.getClasses({
    ...(await getOptionalPosition()),
    ...filters,
    activities: filters.activities?.replaceAll(" ", "") || null,
    dropInFilter: filters.dropInFilter ?? false,
    primeFilter: filters.primeFilter ?? false,
    favFilter: filters.favFilter ?? false,
  });

export const getPlaylist = async (): Promise<unknown> =>
  cacheResponse("addedClasses", restClient.getPlaylist(await getOptionalPosition()));

export const addToPlaylist = async (classId: number, time: number | null): Promise<unknown> => {
  const response = await restClient.addToPlaylist(classId, time);
  analyticsClient.track("playlist_class_added", { classId });
  return response;
};

export const removeFromPlaylist = async (classId: number): Promise<unknown> => {
  const response = await restClient.removeFromPlaylist(classId);
  analyticsClient.track("playlist_class_removed", { classId });
  return response;
};

type NewClass = {
  title: string;
  description: string;
  gymid: number | null;
  startTime: number;
  activity: string;
  googleVenueId: string | null;
};

/** Creates a class, and adds it to the user's own playlist. */
export const createEvent = async ({ activity, ...event }: NewClass): Promise<{ id: number }> => {
  const createdEvent = await restClient.createEvent({
    ...event,
    endTime: event.startTime,
    icon: activity,
    skillLevel: "all levels",
    equipmentNeeded: "None",
  });
  await addToPlaylist(createdEvent.id, null);
  return createdEvent;
};

/** Loads the classes that are stored on the phone. Only older versions of the app have stored any. */
export const cacheClasses = async (): Promise<void> => {
  facadeState.cachedClasses = JSON.parse((await AsyncStorage.getItem("cachedClasses")) ?? "{}");
};
