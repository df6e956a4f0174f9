import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";
import { AsyncContent } from "../../../components/asyncContent";
import { GymItem, type GymItemGym } from "../../../components/gymItem";
import { LoadError } from "../../../components/loadError";
import { Text } from "../../../components/text";
import { generateGoToRoute } from "../../../utilities/navigation";
import { InstructorRow } from "./InstructorRow";
import { LoadingRows } from "./LoadingRows";
import type { FoundInstructor } from "./SearchResults.operations";
import { styles } from "./SearchResults.styles";

type SearchResult<Row> = { hasFailed: boolean; isLoading: boolean; rows: readonly Row[] };

type SearchResultsProps = {
  gyms: SearchResult<GymItemGym>;
  instructors: SearchResult<FoundInstructor>;
  /** Whether to show a placeholder instead of both lists. */
  isLoading: boolean;
};

/** The instructors that match the search text, followed by the venues. */
export const SearchResults = ({ gyms, instructors, isLoading }: SearchResultsProps) => {
  const navigation = useNavigation();
  if (isLoading) return <LoadingRows />;
  if (gyms.hasFailed && instructors.hasFailed) return <LoadError style={styles.noResults} />;
  const isIncomplete = [gyms, instructors].some((result) => result.hasFailed || result.isLoading);
  if (!isIncomplete && !gyms.rows.length && !instructors.rows.length) {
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
      <AsyncContent {...instructors} isSmall placeholder={<LoadingRows />} style={styles.failed}>
        {instructors.rows.map((instructor) => (
          <InstructorRow {...instructor} key={instructor.id} />
        ))}
      </AsyncContent>
      <AsyncContent {...gyms} isSmall placeholder={<LoadingRows />} style={styles.failed}>
        {gyms.rows.map((gym) => (
          <GymItem
            {...gym}
            key={gym.id}
            onPress={generateGoToRoute({ navigation, params: { gymId: gym.id }, routeName: "VenueProfile" })}
          />
        ))}
      </AsyncContent>
    </>
  );
};
