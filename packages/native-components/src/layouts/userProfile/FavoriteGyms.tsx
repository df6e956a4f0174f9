/*
 * Shows a member's favorite venues as a carousel, or an invitation to find some. The fragment
 * declares the data that the section needs and is attached to the exported component, so that the
 * profile query can include it without knowing the fields. The parent decides whether the section
 * is rendered at all, and the section itself decides between the carousel, the invitation and
 * nothing.
 */
import { useNavigation } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { Button } from "../../components/button";
import { Carousel } from "../../components/carousel";
import { GymCard, type GymCardGym } from "../../components/gymCard";
import { Icon } from "../../components/icon";
import { Rail } from "../../components/rail";
import { Text } from "../../components/text";
import { graphql, type ResultOf } from "../../graphql";
import { generateGoToRoute } from "../../utilities/navigation";
import { SCREEN_PADDING } from "../../utilities/platform";

const fragments = {
  user: graphql(
    `
      fragment UserProfileFavoriteGyms on User {
        id
        favoriteGyms { ...GymCard }
      }
    `,
    [GymCard.fragments.gym],
  ),
};

type FavoriteGymsUser = ResultOf<typeof fragments.user>;

type FavoriteGymsProps = Pick<FavoriteGymsUser, "favoriteGyms"> & { isAuthedUser: boolean };

/**
 * Used for both the height and the width, which keeps the heart square.
 */
const ICON_SIZE = 52;

const styles = StyleSheet.create({
  invitation: { alignItems: "center", gap: 16, paddingHorizontal: SCREEN_PADDING },
  text: { textAlign: "center" },
});

/**
 * Taken from the card itself, so that the carousel's item width follows if the card's dimensions
 * change.
 */
const { gap, width } = GymCard.DIMENSIONS.horizontal;

/**
 * Defined outside the component, so the carousel gets the same function on each render.
 */
const renderItem = ({ item }: { item: GymCardGym }) => <GymCard {...item} />;

/**
 * The member's favorite venues. If there are none, only the member themselves sees this section, with a
 * button for finding venues.
 */
const FavoriteGymsView = ({ favoriteGyms, isAuthedUser }: FavoriteGymsProps) => {
  // Called before the early returns, because hooks must run in the same order on each render.
  const navigation = useNavigation();
  if (favoriteGyms?.length) {
    return (
      <Rail title="Favorites">
        <Carousel data={favoriteGyms} itemWidth={width + gap} renderItem={renderItem} />
      </Rail>
    );
  }
  // Null and an empty list both end up here. Other members see no empty section.
  if (!isAuthedUser) return null;
  return (
    <Rail title="Favorites">
      <View style={styles.invitation}>
        <Icon height={ICON_SIZE} name="heartOutlined" width={ICON_SIZE} />
        <Text style={styles.text}>
          There are a lot of options on Quorvale. Find and save the places you love in Favorites.
        </Text>
        <Button onPress={generateGoToRoute({ navigation, routeName: "Explore" })} size="large">
          Find Venues to Favorite
        </Button>
      </View>
    </Rail>
  );
};

export const FavoriteGyms = Object.assign(FavoriteGymsView, { fragments });
