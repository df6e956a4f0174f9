/*
 * Displays a list of people, or a hint when there are none, once loading has finished. It holds no
 * state: the flags go straight to `AsyncContent`, and a tap reports the person's id through
 * `onSelectUser`.
 */
import { StyleSheet, View } from "react-native";
import { AsyncContent } from "../../../components/asyncContent";
import { type FriendPerson, Friends } from "../../../components/friends";
import { InfoScreen } from "../../../components/infoScreen";
import { LoadingBox } from "../../../components/loadingBox";
import type { RetainedData } from "../../../hooks/useRetainedData";
import { isWeb, SCREEN_PADDING } from "../../../utilities/platform";

/**
 * Takes only the two flags from `RetainedData`, so the type of the retained value doesn't matter
 * here.
 */
type SearchResultsProps = Pick<RetainedData<unknown>, "hasFailed" | "isLoading"> & {
  areSuggestions: boolean;
  onSelectUser: (userId: number) => void;
  users: readonly FriendPerson[];
};

const styles = StyleSheet.create({
  box: { height: 50 },
  boxes: { gap: 20, padding: SCREEN_PADDING },
  description: { width: 190 },
});

/**
 * Created once, because it depends on no props.
 */
const placeholder = (
  <View style={styles.boxes}>
    <LoadingBox style={styles.box} />
    <LoadingBox style={styles.box} />
    <LoadingBox style={styles.box} />
  </View>
);

/**
 * `Friends` expects entries that wrap a user, so each person becomes `{ user }`, and the tap
 * handler unwraps it again. The "SUGGESTED" header shows only for suggestions, not for matches. An
 * empty list leads to the "no results" screen in both cases, and browsers get a text that doesn't
 * mention contacts.
 */
export const SearchResults = ({
  areSuggestions,
  hasFailed,
  isLoading,
  onSelectUser,
  users,
}: SearchResultsProps) => (
  <AsyncContent hasFailed={hasFailed} isLoading={isLoading} placeholder={placeholder}>
    {users.length > 0 ? (
      <Friends
        friendsOnQuorvaleTitle="SUGGESTED"
        onQuorvale={users.map((user) => ({ user }))}
        onSelectFriend={({ user }) => user && onSelectUser(user.id)}
        showHeaders={areSuggestions}
      />
    ) : (
      <InfoScreen
        description={`Try a different search${isWeb ? "" : " or connect your contacts"} to find more friends on Quorvale`}
        descriptionStyle={styles.description}
        title="Hmm... no results"
      />
    )}
  </AsyncContent>
);
