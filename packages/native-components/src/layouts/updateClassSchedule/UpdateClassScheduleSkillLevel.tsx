/*
 * Shows the level picker and hands the choice to the class editor as a route parameter, which
 * takes precedence over the stored level.
 */
import type { ScreenProps } from "../../routes";
import { generateBack, generateNavigate } from "../../utilities/navigation";
import { SkillLevelPicker } from "../skillLevelPicker";

/** The level of a scheduled class, for its editor. */
export const UpdateClassScheduleSkillLevel = ({
  navigation,
  route,
}: ScreenProps<"UpdateClassScheduleSkillLevel">) => {
  // Both ways out pass the id on, because the editor shows NotFound without it.
  const { id, skillLevel } = route.params ?? {};
  return (
    <SkillLevelPicker
      onBack={generateBack({ backupParams: { id }, backupRouteName: "UpdateClassSchedule", navigation })}
      onSelect={(chosen) =>
        generateNavigate({
          navigation,
          params: { id, skillLevel: chosen },
          routeName: "UpdateClassSchedule",
        })()
      }
      skillLevel={skillLevel}
    />
  );
};
