import { getRouteRow, SettingsMenu } from "../../components/settingsMenu";
import { generateGoToRoute } from "../../utilities/navigation";
import { getMemberSections, type MemberOptions } from "./Settings.utils";

type SettingsProps = MemberOptions & { authorizedUserId: number | null; version: string };

export const Settings = ({ authorizedUserId, version, ...member }: SettingsProps) => {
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
      navigation={navigation}
      onPressProfile={generateGoToRoute({
        navigation,
        params: { userId: authorizedUserId },
        routeName: "UserProfile",
      })}
      profileText="View my profile"
      sections={getMemberSections(member)}
      settingsRows={[getRouteRow({ navigation, routeName: "PrivacySettings", title: "Privacy Settings" })]}
      user={user}
      version={version}
    />
  );
};
