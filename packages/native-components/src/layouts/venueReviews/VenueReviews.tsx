import { FlatList, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Review } from "../../components/venueReviewItem";
import { generateKeyExtractor, type ResultOf } from "../../graphql";
import { useTheme } from "../../hooks/useTheme";
import { bottomPadding } from "../../utilities/safeArea";
import { getThemeStyles } from "../../utilities/theme";
import type { gymQuery } from "./VenueReviews.operations";
import { stylesheets } from "./VenueReviews.styles";

type Gym = NonNullable<ResultOf<typeof gymQuery>["gym"]>;
type VenueReviewsProps = { reviews: NonNullable<Gym["reviews"]> };

export const VenueReviews = ({ reviews }: VenueReviewsProps) => {
  const theme = useTheme();
  return (
    <FlatList
      contentContainerStyle={{ paddingBottom: bottomPadding({ insets: useSafeAreaInsets() }) }}
      data={reviews}
      keyExtractor={generateKeyExtractor()}
      renderItem={({ item }) => (
        <View style={getThemeStyles({ styleKeys: "review", stylesheets, theme })}>
          <Review {...item} />
        </View>
      )}
      showsVerticalScrollIndicator={false}
    />
  );
};
