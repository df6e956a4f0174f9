/*
 * Sample states of the venue's location. The second one only clears `distance` and keeps the
 * coordinates, because GymLocation renders nothing without them.
 */
import { GymLocation } from "./GymLocation";

const gym = {
  id: 1,
  address: "1420 Harbour Street",
  city: "Washington",
  distance: 1.2,
  latitude: 38.9072,
  longitude: -77.0369,
  name: "Harbour Yoga",
  state: "DC",
};

export const states = {
  near: <GymLocation gym={gym} />,
  "without a position, with a long name": (
    <GymLocation
      gym={{ ...gym, distance: null, name: "The House of Movement, Breath and Strength on the Harbour" }}
    />
  ),
};
