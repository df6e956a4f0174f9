/*
 * Lays out the top of the profile from a single instructor object. The photo, names and location
 * come from the nested user, which may be missing. The follow and subscribe buttons need the
 * instructor's own id. The whole instructor is also passed on to `ActionBar`, whose fragment is
 * part of this component's data.
 */
import { View } from "react-native";
import { ContactImage } from "../../../components/contactImage";
import { FollowButton } from "../../../components/followButton";
import { Pill } from "../../../components/pill";
import { SubscribeButton } from "../../../components/subscribeButton";
import { Text } from "../../../components/text";
import { getUserLocation } from "../../../utilities/people";
import { ActionBar } from "../actionBar";
import { Section } from "../Page";
import type { KeyInfoInstructor } from "./KeyInfo.fragments";
import { styles } from "./KeyInfo.styles";

type KeyInfoProps = {
  /** Whether the buttons are as wide as the screen. This is the case on phones. */
  hasWideButtons: boolean;
  instructor: KeyInfoInstructor;
};

/** The top of the profile, with the instructor's photo, name, activities and buttons. */
export const KeyInfo = ({ hasWideButtons, instructor }: KeyInfoProps) => {
  const { activities, id, instructorProducts, isFavorite, subscribersTotal, user } = instructor;
  // A name of only spaces becomes an empty string here, and the checks below then treat it like a
  // missing one.
  const firstname = user?.firstname?.trim();
  const lastname = user?.lastname?.trim();
  // `!!` turns an empty name into false, because React Native doesn't allow a bare string outside
  // `Text`. The last name moves up by 3 only if a first name stands above it. An unknown number of
  // subscribers is shown as 0. Missing or empty `instructorProducts` both make `isExpected` false.
  return (
    <Section style={styles.head}>
      <ContactImage containerStyle={styles.photo} size="gigantic" user={user} />
      {!!firstname && (
        <Text role="heading" style={styles.name}>
          {firstname}
        </Text>
      )}
      {!!lastname && <Text style={[styles.name, !!firstname && styles.lastname]}>{lastname}</Text>}
      <Text style={styles.followers}>{`${subscribersTotal ?? 0} Followers`}</Text>
      <Text style={styles.location}>{getUserLocation({ user })}</Text>
      <View style={styles.activities}>
        {activities?.map((activity) => (
          <Pill key={activity.id} textSize="body2">
            {activity.name}
          </Pill>
        ))}
      </View>
      <ActionBar {...instructor} />
      <View style={[styles.buttonRow, styles.followRow]}>
        <FollowButton id={id} isFavorite={isFavorite} isFullWidth={hasWideButtons} name={firstname} />
      </View>
      <View style={[styles.buttonRow, styles.subscribeRow]}>
        <SubscribeButton
          instructorId={id}
          isExpected={Boolean(instructorProducts?.length)}
          isFullWidth={hasWideButtons}
        />
      </View>
    </Section>
  );
};
