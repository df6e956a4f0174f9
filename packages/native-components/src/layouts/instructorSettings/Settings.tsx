import { SettingsMenu } from "../../components/settingsMenu";
import { generateGoToRoute } from "../../utilities/navigation";
import { getInstructorSections, type InstructorSettingsOptions } from "./Settings.utils";

type SettingsProps = InstructorSettingsOptions & {
  user?: {
    readonly firstname: string | null;
    readonly lastname: string | null;
    readonly photo: string | null;
  } | null;
  version: string;
};

export const Settings = ({ user, version, ...options }: SettingsProps) => {
  const { navigation } = options;
  return (
    <SettingsMenu
      backupRouteName="InstructorDashboard"
      navigation={navigation}
      onPressProfile={generateGoToRoute({ navigation, routeName: "InstructorEditProfile" })}
      profileText="View my instructor profile"
      sections={getInstructorSections(options)}
      user={user}
      version={version}
    />
  );
};
