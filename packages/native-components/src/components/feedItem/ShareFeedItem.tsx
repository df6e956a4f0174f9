/*
 * Renders a shared class as a feed entry: a header with the sharer and the time, then the sharer's
 * comment and a card for the class. The time text goes through `useTimeDependentValue`, because
 * `formatTime` compares the entry with the current time. The comment and the card are each left
 * out if their data is missing.
 */
import { useNavigation } from "@react-navigation/native";
import { View } from "react-native";
import { useTimeDependentValue } from "../../hooks/useTimeDependentValue";
import { ClassCard } from "../classCard";
import { Text } from "../text";
import { EntryHeader } from "./EntryHeader";
import type { FeedShare } from "./FeedItem.fragments";
import { stylesheets } from "./FeedItem.styles";
import { formatTime } from "./FeedItem.utils";

type ShareFeedItemProps = FeedShare & { createdTime: number | null };

const { main: styles } = stylesheets;

/** A feed entry about a class that a member shared. */
export const ShareFeedItem = ({ class: sharedClass, comment, createdTime, sharer }: ShareFeedItemProps) => {
  const navigation = useNavigation();
  // `EntryHeader` requires a string for its details, so a missing time becomes an empty text. The
  // check is for null and not for falsiness, so 0 would still be formatted.
  const time = useTimeDependentValue(() => (createdTime == null ? "" : formatTime({ createdTime })));
  return (
    <View style={styles.body}>
      <EntryHeader details={time} user={sharer}>
        <Text style={styles.connector}> shared an activity</Text>
      </EntryHeader>
      {!!comment && <Text style={styles.comment}>{comment}</Text>}
      {sharedClass && (
        <ClassCard {...sharedClass} containerStyle={styles.classCard} navigation={navigation} />
      )}
    </View>
  );
};
