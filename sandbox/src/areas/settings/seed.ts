import type { SeedContext } from "../../backend/seedContext.ts";

/** The cities in which the seeded users live. A city search lists them before the other cities. */
export const localCities = [
  ["Washington", "DC", 38.9072, -77.0369],
  ["Arlington", "VA", 38.8816, -77.091],
  ["Alexandria", "VA", 38.8048, -77.0469],
  ["Bethesda", "MD", 38.9847, -77.0947],
  ["Silver Spring", "MD", 38.9907, -77.0261],
  ["Takoma Park", "MD", 38.9779, -77.0075],
  ["Hyattsville", "MD", 38.9559, -76.9455],
  ["Falls Church", "VA", 38.8823, -77.1711],
] as const;

const otherCities = [
  ["Annapolis", "MD", 38.9784, -76.4922],
  ["Atlanta", "GA", 33.749, -84.388],
  ["Austin", "TX", 30.2672, -97.7431],
  ["Baltimore", "MD", 39.2904, -76.6122],
  ["Boston", "MA", 42.3601, -71.0589],
  ["Boulder", "CO", 40.015, -105.2705],
  ["Charlotte", "NC", 35.2271, -80.8431],
  ["Chicago", "IL", 41.8781, -87.6298],
  ["Columbus", "OH", 39.9612, -82.9988],
  ["Dallas", "TX", 32.7767, -96.797],
  ["Denver", "CO", 39.7392, -104.9903],
  ["Frederick", "MD", 39.4143, -77.4105],
  ["Los Angeles", "CA", 34.0522, -118.2437],
  ["Miami", "FL", 25.7617, -80.1918],
  ["Minneapolis", "MN", 44.9778, -93.265],
  ["Nashville", "TN", 36.1627, -86.7816],
  ["New York", "NY", 40.7128, -74.006],
  ["Philadelphia", "PA", 39.9526, -75.1652],
  ["Phoenix", "AZ", 33.4484, -112.074],
  ["Portland", "OR", 45.5152, -122.6784],
  ["Richmond", "VA", 37.5407, -77.436],
  ["San Diego", "CA", 32.7157, -117.1611],
  ["San Francisco", "CA", 37.7749, -122.4194],
  ["Seattle", "WA", 47.6062, -122.3321],
] as const;

export const seedSettings = ({ db }: SeedContext) => {
  for (const [city, state, lat, long] of [...localCities, ...otherCities]) {
    db.cities.insert({ city, state, lat, long });
  }
};
