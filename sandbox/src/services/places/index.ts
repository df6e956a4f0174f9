/*
 * Answers three kinds of place requests from the sandbox's table of cities. The two searches
 * return place ids, which the app can then pass to the details route to get the address and
 * coordinates. All three routes report a failed search in the `status` field of the body, and not
 * through the HTTP status.
 */
import type { FastifyInstance } from "fastify";
import { doesNameMatch } from "../../areas/accounts/rules.ts";
import type { CityRow } from "../../areas/settings/records.ts";
import { getDistance } from "../../backend/distance.ts";
import { sortBy } from "../../backend/sorting.ts";

const maxPredictions = 5;
/**
 * Uses the unit of `getDistance`. A city at exactly this distance still counts.
 */
const maxCityDistance = 100;

/**
 * The search routes and the details route must build ids in the same way, or details can't find
 * what a search returned. The city with id 7 becomes "city-7".
 */
const getPlaceId = ({ id }: Readonly<CityRow>) => `city-${id}`;

/**
 * Serves the app's search for cities, by name or by position. The paths and responses are those of the real
 * place search.
 */
export const servePlaces = async (app: FastifyInstance) => {
  app.get<{ Querystring: { input?: string } }>("/maps/api/place/autocomplete/json", ({ query, backend }) => {
    const input = query.input?.trim() ?? "";
    if (input === "") return { status: "INVALID_REQUEST", predictions: [] };
    // Matches against the city and state together, so the input may contain both, as in
    // "Arlington, VA".
    const cities = backend.db.cities
      .all()
      .filter(({ city, state }) => doesNameMatch(`${city}, ${state}`, input));
    return {
      status: cities.length > 0 ? "OK" : "ZERO_RESULTS",
      predictions: cities.slice(0, maxPredictions).map((row) => ({
        place_id: getPlaceId(row),
        description: `${row.city}, ${row.state}, USA`,
        structured_formatting: { main_text: row.city, secondary_text: `${row.state}, USA` },
      })),
    };
  });

  /** Returns the city nearest to the point in `locationbias`, for example "point:38.9,-77". */
  app.get<{ Querystring: { locationbias?: string } }>(
    "/maps/api/place/findplacefromtext/json",
    ({ query, backend }) => {
      // Turns "point:38.9,-77" into 38.9 and -77. A coordinate that is missing or isn't a number
      // becomes NaN.
      const [latitude = Number.NaN, longitude = Number.NaN] = (query.locationbias ?? "")
        .replace("point:", "")
        .split(",")
        .map(Number);
      const cities = backend.db.cities.all().flatMap((row) => {
        const distance = getDistance({ latitude, longitude }, { latitude: row.lat, longitude: row.long });
        // Cities without a known distance are dropped. A distance of NaN fails the comparison, so
        // it is dropped as well.
        return distance !== null && distance <= maxCityDistance
          ? { place_id: getPlaceId(row), distance }
          : [];
      });
      // If no city is close enough, the list is empty and `nearest` is undefined.
      const [nearest] = sortBy(cities, [{ value: ({ distance }) => distance }]);
      return nearest
        ? { status: "OK", candidates: [{ place_id: nearest.place_id }] }
        : { status: "ZERO_RESULTS", candidates: [] };
    },
  );

  app.get<{ Querystring: { placeid?: string } }>("/maps/api/place/details/json", ({ query, backend }) => {
    // Compares complete ids instead of parsing the number, so malformed or missing ids simply
    // match no city.
    const row = backend.db.cities.all().find((city) => getPlaceId(city) === query.placeid);
    if (!row) return { status: "NOT_FOUND" };
    // The sandbox only stores short names of states, such as "DC". These also serve as the long names.
    const createAddressComponent = (type: string, long_name: string | null, short_name = long_name) => ({
      types: [type, "political"],
      long_name,
      short_name,
    });
    return {
      status: "OK",
      result: {
        address_components: [
          createAddressComponent("locality", row.city),
          createAddressComponent("administrative_area_level_1", row.state),
          createAddressComponent("country", "United States", "US"),
        ],
        geometry: { location: { lat: row.lat, lng: row.long } },
      },
    };
  });
};
