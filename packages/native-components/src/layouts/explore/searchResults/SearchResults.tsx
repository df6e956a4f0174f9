import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";
import { GymItem, type GymItemGym } from "../../../components/gymItem";
import { Text } from "../../../components/text";
import { generateGoToRoute } from "../../../utilities/navigation";
import { InstructorRow } from "./InstructorRow";
import type { FoundInstructor } from "./SearchResults.operations";
import { styles } from "./SearchResults.styles";

type SearchResultsProps = { gyms: readonly GymItemGym[]; instructors: readonly FoundInstructor[] };

export const SearchResults = ({ gyms, instructors }: SearchResultsProps) => {
  const navigation = useNavigation();
  if (!gyms.length && !instructors.length) {
    return (
      <View style={styles.noResults}>
        <Text role="status" style={styles.noResultsText}>
          No Results
        </Text>
      </View>
    );
  }
  return (
    <>
      {instructors.map((instructor) => (
        <InstructorRow {...instructor} key={instructor.id} />
      ))}
      {gyms.map((gym) => (
        <GymItem
          {...gym}
          key={gym.id}
          onPress={generateGoToRoute({ navigation, params: { gymId: gym.id }, routeName: "VenueProfile" })}
        />
      ))}
    </>
  );
};
