import { ActivityPicker } from "../../components/activityPicker";
import type { ScreenProps } from "../../routes";
import { generateBack } from "../../utilities/navigation";
import { generateReturnToForm } from "../classTemplateForm";

/** The activity of a template, for the form that makes one or, with the template's id, the one that changes it. */
export const CreateClassActivity = ({ navigation, route }: ScreenProps<"CreateClassActivity">) => {
  const returnToForm = generateReturnToForm({ classDetailId: route.params?.classDetailId, navigation });
  return (
    <ActivityPicker
      onBack={generateBack({ backupRouteName: "InstructorSchedule", navigation })}
      onSelect={(activityId) => returnToForm({ activityId })}
    />
  );
};
