import type { RouteParams, ScreenProps } from "../../routes";
import { generateBack, generateHandBack } from "../../utilities/navigation";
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

type ClassScheduleSkillLevelProps = ScreenProps<
  "CreateClassScheduleSkillLevel" | "UpdateClassScheduleSkillLevel"
>;

/** The level of a class, for the form that schedules one or the one that changes it. */
export const ClassScheduleSkillLevel = ({ navigation, route }: ClassScheduleSkillLevelProps) => {
  // Only a class that exists has an id.
  const params: RouteParams["UpdateClassScheduleSkillLevel"] = route.params;
  const { id, skillLevel } = params ?? {};
  return (
    <SkillLevelPicker
      onBack={
        id == null
          ? generateBack({ backupRouteName: "InstructorSchedule", navigation })
          : generateBack({ backupParams: { id }, backupRouteName: "UpdateClassSchedule", navigation })
      }
      onSelect={(chosen) => {
        const handBack =
          id == null
            ? generateHandBack({
                navigation,
                params: { skillLevel: chosen },
                routeName: "CreateClassSchedule",
              })
            : generateHandBack({
                navigation,
                params: { id, skillLevel: chosen },
                routeName: "UpdateClassSchedule",
              });
        handBack();
      }}
      skillLevel={skillLevel}
    />
  );
};
