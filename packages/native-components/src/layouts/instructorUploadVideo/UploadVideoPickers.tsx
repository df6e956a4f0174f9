/*
 * Wraps the shared pickers for activity and skill level as screens of their own. Each hands the
 * selected value to `returnWithParams` as a param for the upload route, and goes back without a
 * value through `generateBack`.
 */
import { ActivityPicker } from "../../components/activityPicker";
import type { ScreenProps } from "../../routes";
import { generateBack, returnWithParams } from "../../utilities/navigation";
import { SkillLevelPicker } from "../skillLevelPicker";

/**
 * The route that receives the selection.
 */
const routeName = "InstructorUploadVideo";
/**
 * Differs from `routeName`: it is the fallback for going back, not the target of a selection.
 */
const backupRouteName = "InstructorMyVideos";

export const InstructorUploadVideoActivity = ({
  navigation,
}: ScreenProps<"InstructorUploadVideoActivity">) => (
  <ActivityPicker
    onBack={generateBack({ backupRouteName, navigation })}
    onSelect={(activityId) => returnWithParams({ navigation, params: { activityId }, routeName })}
  />
);

/**
 * Unlike the activity picker, this one is also given the current level, if the route has one.
 */
export const InstructorUploadVideoSkillLevel = ({
  navigation,
  route,
}: ScreenProps<"InstructorUploadVideoSkillLevel">) => (
  <SkillLevelPicker
    onBack={generateBack({ backupRouteName, navigation })}
    onSelect={(skillLevel) => returnWithParams({ navigation, params: { skillLevel }, routeName })}
    skillLevel={route.params?.skillLevel}
  />
);
