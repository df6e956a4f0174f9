import { FlatList, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Review } from "../../components/venueReviewItem";
import { generateKeyExtractor, type ResultOf } from "../../graphql";
import { withTheme } from "../../hooks/withTheme";
import { bottomPadding } from "../../utilities/safeArea";
import { getThemeStyles, type Theme } from "../../utilities/theme";
import type { gymQuery } from "./VenueReviews.operations";
import { stylesheets } from "./VenueReviews.styles";

type Gym = NonNullable<ResultOf<typeof gymQuery>["gym"]>;
type VenueReviewsProps = { reviews: NonNullable<Gym["reviews"]>; theme?: Theme };

const VenueReviewsView = ({ reviews, theme }: VenueReviewsProps) => (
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

export const VenueReviews = withTheme(VenueReviewsView);
