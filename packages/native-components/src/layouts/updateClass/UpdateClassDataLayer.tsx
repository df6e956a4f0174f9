/*
 * Loads a class template, lets the instructor edit it and saves it. The texts and the photo live
 * in `useEditForm`, whereas the activity and the skill level come from the route parameters, with
 * the stored values as a fallback. `onSave` checks the required fields and passes the ids to
 * `save`, which hands them to `send`. Whether a save took effect is judged by comparing a fetched
 * template with the input.
 */
import { skipToken, useQuery } from "@apollo/client/react";
import { alert } from "@quorvale/device";
import { NotFound } from "../../components/notFound";
import { isConfirmedMissing, useSendMutation } from "../../graphql";
import { useEditForm } from "../../hooks/useEditForm";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import { findSkillLevel } from "../../utilities/skillLevels";
import { isSameText } from "../../utilities/texts";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import {
  ClassForm,
  EMPTY_TEMPLATE,
  getMissingFieldLabels,
  getMissingFieldsText,
  isStoredPhoto,
  MISSING_FIELDS_TITLE,
} from "../classTemplateForm";
import {
  activityQuery,
  classDetailQuery,
  type Template,
  updateClassDetailMutation,
} from "./UpdateClass.operations";

export const UpdateClassDataLayer = ({ navigation, route }: ScreenProps<"UpdateClass">) => {
  // May be missing. The query is then skipped, and the page shows `NotFound`.
  const id = route.params?.id;
  const { data, error, loading, refetch } = useQuery(
    classDetailQuery,
    id == null ? skipToken : { variables: { input: { id } } },
  );
  const { retained: template, hasFailed, isLoading } = useRetainedData(data?.classDetail, { loading });
  // The pickers for the activity and the skill level return their choice in the route parameters.
  const activityId = route.params?.activityId ?? template?.activity?.id;
  // Null falls back to the stored level just as undefined does, so a picker can't clear the level
  // by returning null.
  const skillLevel = route.params?.skillLevel ?? template?.skillLevel;
  const { data: activityData } = useQuery(
    activityQuery,
    activityId == null ? skipToken : { fetchPolicy: "cache-first", variables: { input: { id: activityId } } },
  );
  // The list of classes is a separate query, so it is refetched to show the edited template.
  const [updateClassDetail] = useSendMutation(updateClassDetailMutation, {
    refetchQueries: ["InstructorClasses_classDetailsQuery"],
  });
  const { change, goBack, isSaving, save, values, valuesToSend } = useEditForm({
    backupRouteName: "InstructorSchedule",
    empty: EMPTY_TEMPLATE,
    isLoading,
    navigation,
    // `onSave` passes the ids in after checking them, so they are plain numbers here, although
    // both can be missing in the component.
    send: ({ photo, ...texts }, ids: { activityId: number; id: number }) => {
      const input = {
        ...texts,
        ...ids,
        // The photo is only sent if it is new. If this field is missing, the server keeps the stored photo.
        photo: photo && !isStoredPhoto(photo) ? photo : undefined,
        skillLevel: findSkillLevel(skillLevel)?.id,
      };
      return sendAndVerify({
        // Fields that were not sent can't prove anything, so their tests pass: with an unchanged
        // photo, `input.photo` is undefined and the last line is true. A new photo counts as saved
        // once the stored value differs from the one loaded before. A new field in the form needs
        // a line here too, or a save that missed it could pass as complete.
        isApplied: (latest: Template) =>
          isSameText(latest.name, texts.name) &&
          isSameText(latest.description, texts.description) &&
          isSameText(latest.equipmentNeeded, texts.equipmentNeeded) &&
          latest.activity?.id === ids.activityId &&
          (!input.skillLevel || latest.skillLevel === input.skillLevel) &&
          (!input.photo || latest.photo !== template?.photo),
        refetch,
        send: () => updateClassDetail({ input }),
      });
    },
    stored: template && {
      description: template.description ?? "",
      equipmentNeeded: template.equipmentNeeded ?? "",
      name: template.name ?? "",
      photo: template.photo ?? "",
    },
    showError: (saveError) => showErrorAlert(saveError, "Your class wasn’t saved"),
  });
  // This return has to stay below the hooks, because React needs the same hooks to run on each
  // render. Only an error that confirms the class is missing leads to `NotFound`. Other failures
  // reach the form through `hasFailed`.
  if (id == null || (hasFailed && isConfirmedMissing(error))) return <NotFound />;
  const onSave = () => {
    // The check uses `valuesToSend` instead of `values`, so it judges what would be sent, not what
    // is displayed.
    const { description, name } = valuesToSend;
    const missingFields = getMissingFieldLabels({ activityId, description, name });
    // The test for null also narrows the type, since `save` needs a number for `activityId`.
    if (missingFields.length || activityId == null)
      alert(MISSING_FIELDS_TITLE, getMissingFieldsText(missingFields));
    else save({ activityId, id });
  };
  return (
    <ClassForm
      activity={activityData?.activity?.name}
      hasFailed={hasFailed}
      isLoading={isLoading}
      isSaving={isSaving}
      navigation={navigation}
      onCancel={goBack}
      onChange={change}
      onSave={onSave}
      pageTitle="Edit Class"
      pickerParams={{ classDetailId: id }}
      skillLevel={skillLevel}
      values={values}
    />
  );
};
