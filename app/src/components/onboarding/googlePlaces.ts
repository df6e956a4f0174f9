/*
 * Wraps the parts of the Google Places API that the sign-up needs: suggestions for a typed text,
 * the region around a position, and the address of a place. The lookups share `request`, which
 * adds the platform's key and rejects on an HTTP error. Suggestions and positions both lead to a
 * place id, which `getPlaceDetails` turns into an address. The timeout is a separate wrapper that
 * a caller puts around its own promise.
 */
import { settings } from "@quorvale/device";
import { isIos } from "@quorvale/native-components/src/utilities/platform";

/** How long the search for a place may take, in milliseconds. */
const TIMEOUT_MS = 15_000;

/**
 * Rejects if the request takes too long. Without this timeout, a phone might search for its position forever.
 */
export const rejectAfterTimeout = async <Result>(request: Promise<Result>): Promise<Result> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error("The place search took too long")), TIMEOUT_MS);
  });
  // The race only stops the waiting and doesn't cancel the request itself. Clearing the timer
  // keeps it from running on after the request has settled.
  return Promise.race([request, timeout]).finally(() => clearTimeout(timer));
};

const request = async <Body>(path: string, query: Record<string, string>): Promise<Body> => {
  const key = isIos ? settings.IOS_GOOGLE_API_KEY : settings.ANDROID_GOOGLE_API_KEY;
  // Escapes the typed text for the URL. The key comes last, so no entry of `query` can replace it.
  const parameters = new URLSearchParams({ ...query, key });
  const response = await fetch(`${settings.GOOGLE_PLACES_BASE}${path}?${parameters}`);
  if (!response.ok) throw new Error(`The place search failed with status ${response.status}`);
  return response.json();
};

export type Prediction = {
  place_id: string;
  structured_formatting: { main_text: string; secondary_text?: string };
};

/**
 * Suggests only places in the United States. `types` narrows the kind of place, as "(cities)" does
 * for the city search.
 */
export const getGoogleAutocomplete = async (input: string, types: string): Promise<Prediction[]> => {
  const { predictions } = await request<{ predictions: Prediction[] }>("/place/autocomplete/json", {
    components: "country:us",
    input,
    types,
  });
  return predictions;
};

type Position = { latitude: number; longitude: number };

/** Returns the id of the region in which a position lies. */
export const findNearestPlaceId = async ({ latitude, longitude }: Position): Promise<string> => {
  // The position goes into the query as text, so latitude 38.9 and longitude -77 become
  // "point:38.9,-77".
  const { candidates } = await request<{ candidates: { place_id: string }[] }>(
    "/place/findplacefromtext/json",
    {
      input: "city",
      inputtype: "textquery",
      locationbias: `point:${latitude},${longitude}`,
      type: "administrative_area_level_2",
    },
  );
  const [nearest] = candidates;
  // An empty list of candidates is a failure here, so callers never get an undefined id.
  if (!nearest) throw new Error("There is no place near this position");
  return nearest.place_id;
};

type AddressPart = { long_name?: string; short_name?: string; types?: string[] };

type PlaceDetails = {
  result: { address_components: AddressPart[]; geometry: { location: { lat: number; lng: number } } };
};

export const getPlaceDetails = async (placeId: string) => {
  const { result } = await request<PlaceDetails>("/place/details/json", {
    fields: "address_component,geometry",
    placeid: placeId,
  });
  // Returns an empty object for a missing part, so callers can read its names without a check. If
  // a place has no postal code, `zip` is `{}` and `zip.long_name` is undefined.
  const findAddressPart = (type: string): AddressPart =>
    result.address_components.find(({ types }) => types?.includes(type)) ?? {};
  return {
    city: findAddressPart("locality"),
    country: findAddressPart("country"),
    county: findAddressPart("administrative_area_level_2"),
    latitude: result.geometry.location.lat,
    longitude: result.geometry.location.lng,
    state: findAddressPart("administrative_area_level_1"),
    zip: findAddressPart("postal_code"),
  };
};
