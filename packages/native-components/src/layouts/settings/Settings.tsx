import { getRouteRow, SettingsMenu } from "../../components/settingsMenu";
import {
  type CurrentRoute,
  generateCheckAuthentication,
  generateGoToRoute,
} from "../../utilities/navigation";
import { getMemberSections, type MemberOptions } from "./Settings.utils";

type SettingsProps = Omit<MemberOptions, "isGuest"> & {
  authorizedUserId: number | null;
  /** What decides on the rows is still to come. */
  isLoading: boolean;
  route: CurrentRoute;
  version: string;
};

export const Settings = ({ authorizedUserId, isLoading, route, version, ...member }: SettingsProps) => {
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
      onPressProfile={generateCheckAuthentication({
        authorizedUserId,
        callback: generateGoToRoute({
          navigation,
          params: { userId: authorizedUserId },
          routeName: "UserProfile",
        }),
        navigation,
        route,
      })}
      profileText="View my profile"
      sections={getMemberSections({ ...member, isGuest: authorizedUserId == null })}
      settingsRows={[getRouteRow({ navigation, routeName: "PrivacySettings", title: "Privacy Settings" })]}
      user={user}
      version={version}
    />
  );
};
