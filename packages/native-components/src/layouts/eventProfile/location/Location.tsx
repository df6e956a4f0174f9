import { GymLocation } from "../../../components/gymLocation";
import { Section } from "../section";
import type { LocationClass } from "./Location.fragments";
import { styles } from "./Location.styles";
import { PlaceLocation } from "./PlaceLocation";

/** Where the class takes place: at its venue, or where its instructor meets people. */
export const Location = ({ directions, googlePlace, gym }: LocationClass) => {
  if (gym) {
    return (
      <Section style={styles.section}>
        <GymLocation gymId={gym.id} />
      </Section>
    );
  }
  return googlePlace && <PlaceLocation directions={directions} place={googlePlace} />;
};
