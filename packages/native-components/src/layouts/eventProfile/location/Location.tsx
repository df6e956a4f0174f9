import { GymLocation } from "../../../components/gymLocation";
import type { GetGeoLocation } from "../../../routes";
import { Section } from "../section";
import type { LocationClass } from "./Location.fragments";
import { styles } from "./Location.styles";
import { PlaceLocation } from "./PlaceLocation";

type LocationProps = LocationClass & { getGeoLocation: GetGeoLocation };

/** Where the class takes place: at its venue, or where its instructor meets people. */
export const Location = ({ directions, getGeoLocation, googlePlace, gym }: LocationProps) => {
  if (gym) {
    return (
      <Section style={styles.section}>
        <GymLocation getGeoLocation={getGeoLocation} gymId={gym.id} />
      </Section>
    );
  }
  return googlePlace && <PlaceLocation directions={directions} place={googlePlace} />;
};
