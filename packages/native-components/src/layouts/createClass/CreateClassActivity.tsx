import { ActivityPicker } from "../../components/activityPicker";
import type { ScreenProps } from "../../routes";
import { generateBack, generateNavigate } from "../../utilities/navigation";

/** The activity of a template, for the form that makes one or, with the template's id, the one that changes it. */
export const CreateClassActivity = ({ navigation, route }: ScreenProps<"CreateClassActivity">) => (
  <ActivityPicker
    onBack={generateBack({ backupRouteName: "InstructorSchedule", navigation })}
    onSelect={(activityId) =>
      generateNavigate({
        navigation,
        params: { activityId },
        routeName: route.params?.classDetailId == null ? "CreateClass" : "UpdateClass",
      })()
    }
  />
);
