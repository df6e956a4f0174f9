/*
 * Loads what the scheduling form shows and saves the class. Route parameters hold the picked
 * values and are parsed on each render, while `useEditForm` holds the typed texts. On opening, an
 * effect stores the initial schedule in the parameters, and another copies the texts of a newly
 * loaded template. "Save" validates both sources, combines them in `getPlannedClass`, and sends
 * the result through `sendOnce`.
 */
import { skipToken, useQuery } from "@apollo/client/react";
import { use, useEffect, useEffectEvent } from "react";
import { AlertContext } from "../../context/alert";
import { useSendMutation, useServerQuery } from "../../graphql";
import { useAuthorizedUserId } from "../../hooks/member";
import { useEditForm } from "../../hooks/useEditForm";
import { useErrorAlert } from "../../hooks/useErrorAlert";
import type { ScreenProps } from "../../routes";
import { generateSetParams } from "../../utilities/navigation";
import { createNewIdCheck, useSendOnce } from "../../utilities/unconfirmedRequests";
import { showClassSaveError } from "../classForm";
import { CreateClassSchedule } from "./CreateClassSchedule";
import {
  classDetailQuery,
  createClassMutation,
  createClassScheduleMutation,
  googlePlaceQuery,
  ownClassesQuery,
} from "./CreateClassSchedule.operations";
import {
  EMPTY_FORM_TEXTS,
  getInitialSchedule,
  getMissingFieldAlert,
  getPlannedClass,
  getPlannedClassSearch,
  matchesPlannedClass,
  type PlannedClass,
  parseChoices,
} from "./CreateClassSchedule.utils";

/**
 * Both mutations refetch the instructor's schedule by its query name, so that the new class
 * appears there.
 */
const mutationOptions = { refetchQueries: ["InstructorSchedule_classesFeed"] };

export const CreateClassScheduleDataLayer = ({ navigation, route }: ScreenProps<"CreateClassSchedule">) => {
  const { onOpen: openAlert } = use(AlertContext);
  const showError = useErrorAlert();
  const classDetailId = route.params?.classDetailId;
  const choices = parseChoices(route.params);
  const instructorId = useAuthorizedUserId();
  const { googlePlaceId } = choices;

  const templateResult = useQuery(
    classDetailQuery,
    classDetailId == null
      ? skipToken
      : { fetchPolicy: "cache-first", variables: { input: { id: classDetailId } } },
  );
  const template = templateResult.data?.classDetail;
  // Refetching a loaded template doesn't count as loading.
  const isTemplateLoading = templateResult.loading && !template;
  const { data: placeData } = useQuery(
    googlePlaceQuery,
    googlePlaceId ? { fetchPolicy: "cache-first", variables: { input: { googlePlaceId } } } : skipToken,
  );

  const [createClass] = useSendMutation(createClassMutation, mutationOptions);
  const [createClassSchedule] = useSendMutation(createClassScheduleMutation, mutationOptions);
  const queryServer = useServerQuery();
  // If the outcome of a request is unknown, stored classes are compared by start time, template
  // and whether they repeat. For a single class the searched range starts and ends at the same
  // second. For a series it spans 691,200 seconds, which is eight days.
  const sendOnce = useSendOnce({
    outcomeCheck: createNewIdCheck(async (plannedClass: PlannedClass) => {
      const response = await queryServer(ownClassesQuery, {
        input: getPlannedClassSearch(plannedClass, instructorId),
      });
      return response?.classesFeed?.classes?.filter((storedClass) =>
        matchesPlannedClass(storedClass, plannedClass),
      );
    }),
    key: "Class",
    // A series is sent with its rules and a single class with its visibility, so each request
    // omits the other value. The mutations return different data, and only `error` is passed on.
    send: async ({ input, isRecurring, isVideoPublic, repeatRules }: PlannedClass) => {
      const { error } = isRecurring
        ? await createClassSchedule({ input: { ...input, repeatRules } })
        : await createClass({ input: { ...input, isVideoPublic } });
      return { error };
    },
    duplicateRisk: "people",
  });
  const { change, goBack, isSaving, save, values } = useEditForm({
    backupRouteName: "InstructorSchedule",
    empty: EMPTY_FORM_TEXTS,
    navigation,
    send: (formTexts, templateId: number) => sendOnce(getPlannedClass(choices, formTexts, templateId)),
    showError: (error) => showClassSaveError(showError, error, "Oops!", "Something went wrong"),
  });

  // Must run only once. On phones `getInitialSchedule` returns tomorrow and 60 minutes whatever
  // the parameters contain, so running it again would discard the time that the instructor picked.
  useEffect(generateSetParams({ navigation, params: getInitialSchedule(route.params) }), []);
  // Reads the latest template without being a dependency of the effect below. If the effect
  // depended on the whole object, a refetch of the same template could overwrite the instructor's
  // edits.
  const copyTemplateTexts = useEffectEvent(() => {
    if (!template) return;
    change({
      description: template.description ?? "",
      equipmentNeeded: template.equipmentNeeded ?? "",
    });
  });
  // When another template is selected, its texts replace those on the form.
  useEffect(() => copyTemplateTexts(), [template?.id]);

  // The refetch isn't awaited, so this press still ends with an alert. A later press can save once
  // the template has arrived.
  const onSave = () => {
    // Retry if the selected template couldn't be loaded. Selecting it again wouldn't send a new request.
    if (classDetailId != null && !template) void templateResult.refetch();
    // Only a loaded template counts, because its id is what gets saved. An id in the route isn't
    // enough.
    const missingFieldAlert = getMissingFieldAlert(choices, {
      hasTemplate: template != null,
      price: values.price,
    });
    if (missingFieldAlert) openAlert({ isOpen: true, ...missingFieldAlert });
    else if (template) save(template.id);
  };
  return (
    <CreateClassSchedule
      canSave={!isSaving && !isTemplateLoading}
      choices={choices}
      isSaving={isSaving}
      isTemplateLoading={isTemplateLoading}
      navigation={navigation}
      onCancel={goBack}
      onChange={change}
      onSave={onSave}
      place={placeData?.googlePlace}
      template={template}
      values={values}
    />
  );
};
