/*
 * Connects the form for a new class template to the server. Typed values and the photo live in
 * `useEditForm`, while the activity and the skill level come back from their pickers as route
 * parameters. "Save" first checks the required fields, then runs `save`, `send`, `sendOnce` and
 * the mutation in that order. After success, `generateHandleAfterSave` closes the form.
 */
import { skipToken, useQuery } from "@apollo/client/react";
import { useState } from "react";
import { useSendMutation, useServerQuery, type VariablesOf } from "../../graphql";
import { useEditForm } from "../../hooks/useEditForm";
import type { ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import { findSkillLevel } from "../../utilities/skillLevels";
import { isSameText } from "../../utilities/texts";
import { createNewIdCheck, useSendOnce } from "../../utilities/unconfirmedRequests";
import { ClassForm, EMPTY_TEMPLATE, getMissingFieldLabels } from "../classTemplateForm";
import { activityQuery, createClassDetailMutation, ownTemplatesQuery } from "./CreateClass.operations";
import { generateHandleAfterSave } from "./CreateClass.utils";

type NewTemplate = VariablesOf<typeof createClassDetailMutation>["input"];

export const CreateClassDataLayer = ({ navigation, route }: ScreenProps<"CreateClass">) => {
  const { activityId, backTo, isRecurring, skillLevel } = route.params ?? {};
  const [invalidFields, setInvalidFields] = useState<readonly string[]>([]);
  // The route only has the activity's id, so the name to display is queried. Nothing is requested
  // until an activity is chosen.
  const { data } = useQuery(
    activityQuery,
    activityId == null ? skipToken : { fetchPolicy: "cache-first", variables: { input: { id: activityId } } },
  );
  const [createClassDetail] = useSendMutation(createClassDetailMutation, {
    refetchQueries: ["InstructorClasses_classDetailsQuery"],
  });
  const queryServer = useServerQuery();
  // A lost response also loses the new id, so the check looks for templates with the same name.
  // Without a server response it returns undefined instead of an empty list, which would mean that
  // no such template exists.
  const sendOnce = useSendOnce({
    outcomeCheck: createNewIdCheck(async ({ name }: NewTemplate) => {
      const response = await queryServer(ownTemplatesQuery, {});
      return response?.classDetails?.filter((template) => isSameText(template.name, name));
    }),
    key: "ClassTemplate",
    // Puts the full photo back in place of the 100 characters that `input` carries.
    send: (input, photo: string) => createClassDetail({ input: { ...input, photo } }),
  });
  const { change, goBack, isSaving, save, values, valuesToSend } = useEditForm({
    backupRouteName: "InstructorSchedule",
    empty: EMPTY_TEMPLATE,
    openNextScreen: generateHandleAfterSave({ backTo, isRecurring, navigation }),
    navigation,
    send: (template, chosenActivityId: number) =>
      sendOnce(
        {
          ...template,
          activityId: chosenActivityId,
          // Only store the end of the photo, which is enough to tell photos apart. This object is stored
          // until the server responds. The full photo is passed below.
          photo: template.photo.slice(-100),
          skillLevel: findSkillLevel(skillLevel)?.id,
        },
        template.photo,
      ),
    showError: (error) => showErrorAlert(error, "Your class wasn’t saved"),
  });
  const onSave = () => {
    // The activity isn't typed into the form, so it is added from the route for this check.
    const missingFields = getMissingFieldLabels({ ...valuesToSend, activityId });
    // With a null activity, the list already contains "activity type". The second condition
    // narrows the type, so that `save` gets a number.
    if (missingFields.length || activityId == null) setInvalidFields(missingFields);
    else save(activityId);
  };
  return (
    <ClassForm
      activity={data?.activity?.name}
      invalidFields={invalidFields}
      isSaving={isSaving}
      navigation={navigation}
      onCancel={goBack}
      onChange={change}
      onClearInvalidFields={() => setInvalidFields([])}
      onSave={onSave}
      pickerParams={{ backTo, isRecurring }}
      skillLevel={skillLevel}
      values={values}
    />
  );
};
