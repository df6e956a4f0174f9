import type { ScreenProps } from "../../routes";
import { generateBack, generateNavigate } from "../../utilities/navigation";
import { SkillLevelPicker } from "../skillLevelPicker";

/** The level of a scheduled class, for its editor. */
export const UpdateClassScheduleSkillLevel = ({
  navigation,
  route,
}: ScreenProps<"UpdateClassScheduleSkillLevel">) => (
  <SkillLevelPicker
    onBack={generateBack({ navigation })}
    onSelect={(skillLevel) =>
      generateNavigate({ navigation, params: { skillLevel }, routeName: "UpdateClassSchedule" })()
    }
    skillLevel={route.params?.skillLevel}
  />
);
