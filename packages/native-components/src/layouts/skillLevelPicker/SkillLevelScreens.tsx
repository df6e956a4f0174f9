import type { ScreenProps } from "../../routes";
import { generateBack, generateNavigate } from "../../utilities/navigation";
import { SkillLevelPicker } from "./SkillLevelPicker";

/** The level of a template, for the form that makes one or, with the template's id, the one that changes it. */
export const CreateClassSkillLevel = ({ navigation, route }: ScreenProps<"CreateClassSkillLevel">) => (
  <SkillLevelPicker
    onBack={generateBack({ backupRouteName: "InstructorSchedule", navigation })}
    onSelect={(skillLevel) =>
      generateNavigate({
        navigation,
        params: { skillLevel },
        routeName: route.params?.classDetailId == null ? "CreateClass" : "UpdateClass",
      })()
    }
    skillLevel={route.params?.skillLevel}
  />
);

/** The level of a class that is being scheduled. */
export const CreateClassScheduleSkillLevel = ({
  navigation,
  route,
}: ScreenProps<"CreateClassScheduleSkillLevel">) => (
  <SkillLevelPicker
    onBack={generateBack({ backupRouteName: "InstructorSchedule", navigation })}
    onSelect={(skillLevel) =>
      generateNavigate({ navigation, params: { skillLevel }, routeName: "CreateClassSchedule" })()
    }
    skillLevel={route.params?.skillLevel}
  />
);
