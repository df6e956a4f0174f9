/*
 * Shows the form in which instructors see their public profile and open the screens that edit it.
 * The exported component handles loading and failure, and renders the fields once there is a user.
 * The missing fields are worked out once and drive both the banner at the top and the red
 * asterisks, so the two agree. Most rows are built from one list, but the photo and the profile
 * link have components of their own because they do something other than open a route. The private
 * values at the end can't be pressed.
 */
import { convertPhoneNumberToHuman } from "@quorvale/core/src/phoneNumbers";
import { ScrollView, View } from "react-native";
import { AsyncContent } from "../../components/asyncContent";
import { Banner } from "../../components/banner";
import { Button } from "../../components/button";
import { icons } from "../../components/icon/icons";
import { LabeledRow } from "../../components/labeledRow";
import { PressArea } from "../../components/pressArea";
import { ScreenFrame } from "../../components/screenFrame";
import { SectionHeader } from "../../components/sectionHeader";
import { Text } from "../../components/text";
import { useBottomInsetStyle } from "../../hooks/useBottomInsetStyle";
import type { RetainedData } from "../../hooks/useRetainedData";
import type { RouteName } from "../../routes";
import { generateCopy } from "../../utilities/device";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { getCityDistanceText } from "../../utilities/places";
import { getInstructorPageUrl } from "../../utilities/urls";
import { getMissingInfo } from "../instructorDashboard/missingInfo";
import { FieldRow } from "./FieldRow";
import { ImageInput } from "./ImageInput";
import type { EditedInstructor } from "./InstructorProfile.operations";
import { styles } from "./InstructorProfile.styles";
import { getIncompleteProfileText } from "./InstructorProfile.utils";

/**
 * `link` is null if the instructor has no page URL, and the row then shows only its title.
 */
type ProfileLinkProps = { isMissing: boolean; link: string | null };

const ProfileLinkRow = ({ isMissing, link }: ProfileLinkProps) => {
  // The button and the area around the row share this handler, so a press on either copies the
  // link. It is undefined without a link, which leaves nothing to copy.
  const onCopy = link ? generateCopy({ value: link }) : undefined;
  return (
    <PressArea onPress={onCopy}>
      <FieldRow isMissing={isMissing} title="Profile Link">
        {link && (
          <View style={styles.linkRow}>
            <Text numberOfLines={1} style={[styles.value, styles.linkText]}>
              {link}
            </Text>
            <Button onPress={onCopy} prependImage={icons.link} size="small">
              Copy Link
            </Button>
          </View>
        )}
      </FieldRow>
    </PressArea>
  );
};

type FieldsProps = { navigation: Navigation; user: EditedInstructor };

/**
 * Kept apart from `InstructorProfile` so that its code can rely on a user that isn't null.
 */
const Fields = ({ navigation, user }: FieldsProps) => {
  const bottomInsetStyle = useBottomInsetStyle();
  // Maps the name of each missing field to its label and leaves out the others. A blank bio, for
  // example, gives `{ bio: "Bio" }`, so `!!missing.bio` is true and `!!missing.photo` is false.
  const missing = getMissingInfo({ user });
  // Null if nothing is missing, in which case there is no banner.
  const incompleteText = getIncompleteProfileText(missing);
  const { email, firstname, instructor, lastname, phoneNumber, photo } = user;
  // The rows appear in this order. Two activities named "Yoga" and "Running" become the value
  // "Yoga, Running", and without an instructor the value is undefined, so the row stays empty.
  const rows: {
    isMissing?: boolean;
    /**
     * Can only be set to false. Rows that leave it out get the default of `FieldRow`, which is
     * true.
     */
    isRequired?: false;
    /**
     * Not unique, since both names are edited on the same screen.
     */
    routeName: RouteName;
    /**
     * Also the React key of the row, so no two rows may have the same title.
     */
    title: string;
    value?: string | null;
  }[] = [
    { isMissing: !!missing.firstname, routeName: "EditUserName", title: "First Name", value: firstname },
    { isMissing: !!missing.lastname, routeName: "EditUserName", title: "Last Name", value: lastname },
    { isMissing: !!missing.bio, routeName: "EditInstructorBio", title: "Bio", value: instructor?.bio },
    {
      isMissing: !!missing.userLocation,
      routeName: "EditUserLocation",
      title: "My City",
      value: getCityDistanceText(user.location),
    },
    {
      isMissing: !!missing.activities,
      routeName: "EditInstructorActivities",
      title: "Activities",
      value: instructor?.activities?.map(({ name }) => name).join(", "),
    },
    {
      isRequired: false,
      routeName: "EditInstructorInstagram",
      title: "Instagram",
      value: instructor?.instagramUsername,
    },
  ];
  // `routeName` and `value` are taken out of each row before the rest is spread, because
  // `FieldRow` expects a press handler and children instead.
  return (
    <ScrollView contentContainerStyle={bottomInsetStyle} showsVerticalScrollIndicator={false}>
      {incompleteText && <Banner message={incompleteText} />}
      <View style={styles.photo}>
        <ImageInput hasMissingInfo={!!missing.photo} photo={photo} />
      </View>
      {rows.map(({ routeName, value, ...row }) => (
        <FieldRow {...row} key={row.title} onPress={generateGoToRoute({ navigation, routeName })}>
          <Text style={styles.value}>{value}</Text>
        </FieldRow>
      ))}
      <ProfileLinkRow isMissing={!!missing.profileLink} link={getInstructorPageUrl(instructor?.urlSlug)} />
      <SectionHeader section={{ title: "PRIVATE INFORMATION" }} />
      <LabeledRow label="Email">
        <Text style={styles.privateValue}>{email}</Text>
      </LabeledRow>
      <LabeledRow label="Phone">
        <Text style={styles.privateValue}>{convertPhoneNumberToHuman(phoneNumber)}</Text>
      </LabeledRow>
    </ScrollView>
  );
};

/**
 * Carries the loading and failure states together with the user, so that the screen's frame and
 * title can appear before there is any data.
 */
type InstructorProfileProps = { navigation: Navigation; user: RetainedData<EditedInstructor> };

/** Lets instructors edit their public profile. */
export const InstructorProfile = ({
  navigation,
  user: { retained, hasFailed, isLoading },
}: InstructorProfileProps) => (
  <ScreenFrame backupRouteName="InstructorSettings" title="Profile">
    <AsyncContent hasFailed={hasFailed} isLoading={isLoading}>
      {retained && <Fields navigation={navigation} user={retained} />}
    </AsyncContent>
  </ScreenFrame>
);
