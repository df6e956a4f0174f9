import { ActivityPicker } from "../../components/activityPicker";
import type { ScreenProps } from "../../routes";
import { generateBack, generateReturnWithParams } from "../../utilities/navigation";
import { SkillLevelPicker } from "../skillLevelPicker";

const routeName = "InstructorUploadVideo";
const backupRouteName = "InstructorMyVideos";

export const InstructorUploadVideoActivity = ({
  navigation,
}: ScreenProps<"InstructorUploadVideoActivity">) => (
  <ActivityPicker
    onBack={generateBack({ backupRouteName, navigation })}
    onSelect={(activityId) => generateReturnWithParams({ navigation, params: { activityId }, routeName })()}
  />
);

export const InstructorUploadVideoSkillLevel = ({
  navigation,
  route,
}: ScreenProps<"InstructorUploadVideoSkillLevel">) => (
  <SkillLevelPicker
    onBack={generateBack({ backupRouteName, navigation })}
    onSelect={(skillLevel) => generateReturnWithParams({ navigation, params: { skillLevel }, routeName })()}
    skillLevel={route.params?.skillLevel}
  />
);
