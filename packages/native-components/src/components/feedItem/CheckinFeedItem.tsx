import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { useTimeDependentValue } from "../../hooks/useTimeDependentValue";
import { PersonNameLink } from "../personLink";
import { Picture } from "../picture";
import { PressArea } from "../pressArea";
import { Text } from "../text";
import { EntryHeader } from "./EntryHeader";
import type { FeedCheckin } from "./FeedItem.fragments";
import { stylesheets } from "./FeedItem.styles";
import { formatDuration, formatTime, getOthersText, getPrivacyText } from "./FeedItem.utils";
import { ImageSlider } from "./imageSlider";

type CheckinFeedItemProps = FeedCheckin & {
  /** Opens the entry's details screen. Absent on that screen itself. */
  onPress?: () => void;
};

const { main: styles } = stylesheets;

/** A feed entry about a visit to a venue. */
export const CheckinFeedItem = ({
  activities,
  class: bookedClass,
  comment,
  enteredTime,
  gym,
  mood,
  onPress,
  photos,
  privacy,
  taggedUsers,
  user,
}: CheckinFeedItemProps) => {
  const themed = useThemeStyles(stylesheets);
  const time = useTimeDependentValue(() =>
    enteredTime == null ? null : formatTime({ createdTime: enteredTime }),
  );
  const [activity] = activities ?? [];
  const [friend] = taggedUsers ?? [];
  const { endTime, startTime, type } = bookedClass ?? {};
  return (
    <>
      <PressArea onPress={onPress}>
        <View style={styles.body}>
          <EntryHeader details={[time, getPrivacyText({ privacy })].filter(Boolean).join(" • ")} user={user}>
            {friend && (
              <>
                <Text style={styles.connector}> with </Text>
                <PersonNameLink user={friend} />
                <Text style={styles.connector}>{getOthersText(taggedUsers?.length ?? 0)}</Text>
              </>
            )}
          </EntryHeader>
          {mood?.emoji && mood.name && (
            <Text style={themed("mood")}>{`${mood.emoji} Feeling ${mood.name}`}</Text>
          )}
          {!!comment && <Text style={styles.comment}>{comment}</Text>}
          {(bookedClass || activity) && (
            <View style={styles.details}>
              {bookedClass && (
                <View style={styles.detail}>
                  <Text style={styles.detailTitle}>Activity</Text>
                  <Text>{bookedClass.name}</Text>
                </View>
              )}
              {type === "CLASS" && startTime != null && endTime != null && (
                <View style={styles.detail}>
                  <Text style={styles.detailTitle}>Duration</Text>
                  <Text>{formatDuration({ endTime, startTime })}</Text>
                </View>
              )}
              {activity && (
                <View style={styles.detail}>
                  <Text style={styles.detailTitle}>Type</Text>
                  <View style={styles.type}>
                    {activity.icon && <Picture height={16} source={{ uri: activity.icon }} width={16} />}
                    <Text style={styles.typeName}>{activity.name}</Text>
                  </View>
                </View>
              )}
            </View>
          )}
        </View>
      </PressArea>
      <ImageSlider gym={gym} photos={photos} />
    </>
  );
};
