import { restClient } from "../restClient";
import { store } from "../store";
import { getOptionalPosition } from "./position";

type VenueFilters = {
  primeFilter?: boolean | null;
  favFilter?: boolean | null;
  filterDistance?: number | null;
  activitiesSelected?: string | null;
  limit?: number | null;
};

/** Returns the venues, or false if they can't be loaded. */
export const getGyms = async (filters: VenueFilters): Promise<unknown> => {
  const { latitude: lat, longitude: long } = await getOptionalPosition();
  try {
    return await restClient.getGyms({
      lat,
      long,
      primeFilter: filters.primeFilter ?? false,
      favFilter: filters.favFilter ?? false,
      filterDistance: filters.filterDistance ?? -1,
      activitiesSelected: filters.activitiesSelected,
      limit: filters.limit ?? -1,
    });
  } catch (error) {
    console.warn(`The venues could not be loaded: ${error}`);
    return false;
  }
};

export const getCheckinGym = async (id: number): Promise<unknown> => {
  const { latitude, longitude } = await getOptionalPosition();
  try {
    return await restClient.getCheckinGym(latitude ?? 0, longitude ?? 0, id);
  } catch (error) {
    console.warn(`The venue of the check-in could not be loaded: ${error}`);
    return { gym: false, peopleUnder: [], type: null };
  }
};

/**
 * Returns how many check-ins the member has left. Members without a plan use the buddy passes that they have
 * received.
 */
export const getRemainingCheckins = async (gymId: number): Promise<number> => {
  const { home, user } = store.getState();
  const buddyPasses = home.receivedBuddy.length;
  if (buddyPasses > 0 && !user.user?.stripestatus) return buddyPasses;
  return (await restClient.getRemainingVisits(gymId)).remaining;
};

export const checkAvailableLoc = async ({ state }: { state: string }): Promise<void> => {
  if (await restClient.checkAvailableLoc(state)) return;
  throw new Error(
    "Looks like Quorvale isn’t available in your area quite yet. We’re expanding soon and can let you know when we arrive.",
  );
};

/**
 * A part of an address, such as the city, as the place search returns it. Empty if the address has no such
 * part.
 */
type AddressPart = { long_name?: string | null };

type HomePlace = Record<"city" | "state" | "county" | "country" | "zip", AddressPart> &
  Record<"latitude" | "longitude", number>;

/** Saves the user's home. Returns false if that fails. */
export const setUserLocation = async (place: HomePlace): Promise<unknown> => {
  try {
    return await restClient.setUserLocation({
      city: place.city.long_name ?? null,
      state: place.state.long_name ?? null,
      county: place.county.long_name ?? null,
      country: place.country.long_name ?? null,
      zip: place.zip.long_name ?? null,
      latitude: place.latitude,
      longitude: place.longitude,
    });
  } catch (error) {
    console.error(`The home location could not be saved: ${error}`);
    return false;
  }
};
