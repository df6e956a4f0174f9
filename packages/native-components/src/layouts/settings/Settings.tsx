import { getRouteRow, SettingsMenu } from "../../components/settingsMenu";
import { getMemberSections, type MemberSettingsOptions } from "./Settings.utils";

type SettingsProps = MemberSettingsOptions & {
  /** Whether the data that determines the rows is still loading. */
  isLoading: boolean;
  openProfile: () => void;
  version: string;
};

export const Settings = ({ isLoading, openProfile, version, ...member }: SettingsProps) => {
  const { navigation, user } = member;
  return (
    <SettingsMenu
      aboutRows={[
        getRouteRow({
          isLink: true,
          navigation,
          routeName: "SuggestInstructor",
          title: "Suggest a New Instructor",
        }),
      ]}
      backupRouteName="Explore"
      isLoading={isLoading}
      navigation={navigation}
      onPressProfile={openProfile}
      profileText="View my profile"
      sections={getMemberSections(member)}
      settingsRows={[getRouteRow({ navigation, routeName: "PrivacySettings", title: "Privacy Settings" })]}
      user={user}
      version={version}
    />
  );
};
