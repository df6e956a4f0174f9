/*
 * Draws the signed-in member's profile as a photo and three rows that lead to the screens for
 * name, location and favorites. Nothing is edited in the rows themselves. The outer component
 * handles loading and failure, and the fields are only rendered once a user is there, so
 * ProfileFields can rely on a complete user object.
 */
import { getFullname } from "@quorvale/core";
import { ScrollView, StyleSheet, View } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { LabeledRow } from "../../components/labeledRow";
import { ScreenFrame } from "../../components/screenFrame";
import { Text } from "../../components/text";
import { UploadUserPhoto } from "../../components/uploadUserPhoto";
import type { RetainedData } from "../../hooks/useRetainedData";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { getCityDistanceText } from "../../utilities/places";
import type { EditedUser } from "./EditUserProfile.operations";

/**
 * The user comes with its loading and failure flags, which the screen unpacks.
 */
type EditUserProfileProps = { navigation: Navigation; user: RetainedData<EditedUser> };

const styles = StyleSheet.create({
  photo: { alignItems: "center", paddingBottom: 40, paddingTop: 24 },
  placeholder: { fontSize: 14, opacity: 0.5 },
  value: { fontSize: 14, opacity: 0.8 },
});

/**
 * Takes a plain user, not RetainedData, so the null check stays with the caller.
 */
const ProfileFields = ({ navigation, user }: { navigation: Navigation; user: EditedUser }) => {
  // The photo field isn't listed directly in this screen's fragment; it comes in through the
  // fragment of UploadUserPhoto.
  const { firstname, lastname, photo, quickPicks } = user;
  // An empty text means there is no city to show. The row then displays "Add your location" in the
  // fainter placeholder style, so the same value decides both wording and style.
  const location = getCityDistanceText(user.location);
  // Favorites are joined into one line, so Yoga and Boxing read "Yoga, Boxing", and a long list is
  // cut off at the end of that line. Missing favorites leave the row empty but still pressable.
  return (
    <ScrollView>
      <View style={styles.photo}>
        <UploadUserPhoto firstname={firstname} lastname={lastname} photo={photo} />
      </View>
      <LabeledRow label="Name" onPress={generateGoToRoute({ navigation, routeName: "EditUserName" })}>
        <Text numberOfLines={1} style={styles.value}>
          {getFullname(user)}
        </Text>
      </LabeledRow>
      <LabeledRow label="Location" onPress={generateGoToRoute({ navigation, routeName: "EditUserLocation" })}>
        <Text numberOfLines={1} style={location ? styles.value : styles.placeholder}>
          {location || "Add your location"}
        </Text>
      </LabeledRow>
      <LabeledRow
        label="Favorites"
        onPress={generateGoToRoute({ navigation, routeName: "ManageQuickPicks" })}
      >
        <Text numberOfLines={1} style={styles.value}>
          {quickPicks?.map(({ name }) => name).join(", ")}
        </Text>
      </LabeledRow>
    </ScrollView>
  );
};

/** Shows the profile that other members see, with links to edit each part. */
export const EditUserProfile = ({
  navigation,
  user: { retained, hasFailed, isLoading },
}: EditUserProfileProps) => (
  <ScreenFrame backupRouteName="Settings" title="Edit Profile">
    <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
      {retained && <ProfileFields navigation={navigation} user={retained} />}
    </AsyncContent>
  </ScreenFrame>
);
