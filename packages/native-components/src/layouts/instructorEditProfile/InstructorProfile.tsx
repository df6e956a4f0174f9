import { convertPhoneNumberToHuman } from "@quorvale/core/src/phoneNumbers";
import { ScrollView, View } from "react-native";
import { Banner } from "../../components/banner";
import { Button } from "../../components/button";
import { FirstAnswer } from "../../components/firstAnswer";
import { icons } from "../../components/icon/icons";
import { LabeledRow } from "../../components/labeledRow";
import { PressArea } from "../../components/pressArea";
import { ScreenFrame } from "../../components/screenFrame";
import { SectionHeader } from "../../components/sectionHeader";
import { Text } from "../../components/text";
import { useEndPadding } from "../../hooks/useEndPadding";
import type { LastAnswer } from "../../hooks/useLastAnswer";
import type { RouteName } from "../../routes";
import { getInstructorPage } from "../../utilities/addresses";
import { generateCopy } from "../../utilities/device";
import { generateGoToRoute, type Navigation } from "../../utilities/navigation";
import { getTownText } from "../../utilities/places";
import { getMissingInfo } from "../instructorDashboard/missingInfo";
import { FieldRow } from "./FieldRow";
import { ImageInput } from "./ImageInput";
import type { EditedInstructor } from "./InstructorProfile.operations";
import { styles } from "./InstructorProfile.styles";
import { getIncompleteText } from "./InstructorProfile.utils";

type ProfileLinkProps = { isMissing: boolean; link: string | null };

const ProfileLink = ({ isMissing, link }: ProfileLinkProps) => {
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

const Fields = ({ navigation, user }: FieldsProps) => {
  const endPadding = useEndPadding();
  const missing = getMissingInfo({ user });
  const incompleteText = getIncompleteText(missing);
  const { email, firstname, instructor, lastname, phoneNumber, photo } = user;
  const rows: {
    isMissing?: boolean;
    isRequired?: false;
    routeName: RouteName;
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
      value: getTownText(user.location),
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
  return (
    <ScrollView contentContainerStyle={endPadding} showsVerticalScrollIndicator={false}>
      {incompleteText && <Banner message={incompleteText} />}
      <View style={styles.photo}>
        <ImageInput hasMissingInfo={!!missing.photo} photo={photo} />
      </View>
      {rows.map(({ routeName, value, ...row }) => (
        <FieldRow {...row} key={row.title} onPress={generateGoToRoute({ navigation, routeName })}>
          <Text style={styles.value}>{value}</Text>
        </FieldRow>
      ))}
      <ProfileLink isMissing={!!missing.profileLink} link={getInstructorPage(instructor?.urlSlug)} />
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

type InstructorProfileProps = { navigation: Navigation; user: LastAnswer<EditedInstructor> };

/** What others see of an instructor, and the ways to change it. */
export const InstructorProfile = ({
  navigation,
  user: { answer, hasFailed, isLoading },
}: InstructorProfileProps) => (
  <ScreenFrame backupRouteName="InstructorSettings" title="Profile">
    <FirstAnswer hasFailed={hasFailed} isLoading={isLoading}>
      {answer && <Fields navigation={navigation} user={answer} />}
    </FirstAnswer>
  </ScreenFrame>
);
