import { ActivityPicker } from "../../components/activityPicker";
import type { ScreenProps } from "../../routes";
import { generateBack, generateHandBack } from "../../utilities/navigation";
import { SkillLevelPicker } from "../skillLevelPicker";

const routeName = "InstructorUploadVideo";
const backupRouteName = "InstructorMyVideos";

export const InstructorUploadVideoActivity = ({
  navigation,
}: ScreenProps<"InstructorUploadVideoActivity">) => (
  <ActivityPicker
    onBack={generateBack({ backupRouteName, navigation })}
    onSelect={(activityId) => generateHandBack({ navigation, params: { activityId }, routeName })()}
  />
);

export const InstructorUploadVideoSkillLevel = ({
  navigation,
  route,
}: ScreenProps<"InstructorUploadVideoSkillLevel">) => (
  <SkillLevelPicker
    onBack={generateBack({ backupRouteName, navigation })}
    onSelect={(skillLevel) => generateHandBack({ navigation, params: { skillLevel }, routeName })()}
    skillLevel={route.params?.skillLevel}
  />
);
