import type { ScreenProps } from "../../routes";
import { generateBack, generateNavigate } from "../../utilities/navigation";
import { generateReturnToForm } from "../classTemplateForm";
import { SkillLevelPicker } from "./SkillLevelPicker";

/** The level of a template, for the form that makes one or, with the template's id, the one that changes it. */
export const CreateClassSkillLevel = ({ navigation, route }: ScreenProps<"CreateClassSkillLevel">) => {
  const { classDetailId, skillLevel } = route.params ?? {};
  const returnToForm = generateReturnToForm({ classDetailId, navigation });
  return (
    <SkillLevelPicker
      onBack={generateBack({ backupRouteName: "InstructorSchedule", navigation })}
      onSelect={(chosen) => returnToForm({ skillLevel: chosen })}
      skillLevel={skillLevel}
    />
  );
};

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
