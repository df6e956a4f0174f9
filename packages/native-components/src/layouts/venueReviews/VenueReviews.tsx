import { FlatList, View } from "react-native";
import { Review } from "../../components/venueReviewItem";
import type { ResultOf } from "../../graphql";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import { useThemeStyles } from "../../hooks/useTheme";
import type { gymQuery } from "./VenueReviews.operations";
import { stylesheets } from "./VenueReviews.styles";

type Gym = NonNullable<ResultOf<typeof gymQuery>["gym"]>;
type VenueReviewsProps = { reviews: NonNullable<Gym["reviews"]> };

export const VenueReviews = ({ reviews }: VenueReviewsProps) => {
  const themed = useThemeStyles(stylesheets);
  return (
    <FlatList
      contentContainerStyle={useBottomInsetStyle()}
      data={reviews}
      renderItem={({ item }) => (
        <View style={themed("review")}>
          <Review {...item} />
        </View>
      )}
      showsVerticalScrollIndicator={false}
    />
  );
};
