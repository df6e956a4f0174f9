/*
 * Loads one class and connects it to its edit form, its two confirmation dialogs and the requests
 * that change or cancel it. Choices from pickers live in the route parameters, while typed texts
 * live in the form state; both are joined when the change is sent. The save button opens a
 * confirmation, and confirming it checks the phase of the class again before sending. Cancelling
 * runs through a second, separate form that holds just its own note. The dialogs get their values
 * and callbacks through two contexts.
 */
import { skipToken, useQuery, useSubscription } from "@apollo/client/react";
import { alert } from "@quorvale/device";
import { useEffect, useEffectEvent, useState } from "react";
import { NotFound } from "../../components/notFound";
import { isConfirmedMissing, isRejected, networkOnly, useSendMutation, useServerQuery } from "../../graphql";
import { useEditForm } from "../../hooks/useEditForm";
import { useRetainedData } from "../../hooks/useRetainedData";
import { useTimeDependentValue } from "../../hooks/useTimeDependentValue";
import type { ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import { generateReset, setParams } from "../../utilities/navigation";
import { createChangeCheck, useSendOnce } from "../../utilities/unconfirmedRequests";
import { ClassFormFrame, showClassSaveError } from "../classForm";
import { getMissingFieldLabels, getMissingFieldsText, MISSING_FIELDS_TITLE } from "../classTemplateForm";
import {
  CancelClassNoteContext,
  getAffectedDatesText,
  UpdateClassScheduleNoteContext,
} from "../notesToAttendees";
import { Dialogs } from "./Dialogs";
import { UpdateClassSchedule } from "./UpdateClassSchedule";
import {
  type ClassChange,
  cancelClassMutation,
  cancelClassRepeatRuleMutation,
  classQuery,
  googlePlaceQuery,
  liveStreamStatusUpdatedSubscription,
  type ScheduledClass,
  updateClassMutation,
} from "./UpdateClassSchedule.operations";
import {
  type Dialog,
  EMPTY_FORM_TEXTS,
  getClassPhase,
  getLockedValues,
  getMissingParams,
  getStoredParams,
  getStoredTexts,
  hasChangedLockedValue,
  isChangeSaved,
  parseChoices,
  wouldClassBeOver,
} from "./UpdateClassSchedule.utils";

/**
 * Carries everything that one cancellation request needs. The start time and the repeat rule
 * matter when the whole rest of a series is cancelled.
 */
type Cancellation = Pick<ScheduledClass, "id" | "repeatRule" | "startTime"> & {
  isSeries: boolean;
  note: string;
};

/**
 * Gives the outcome checks of both requests a way to read the class from the server, so that they
 * can compare it with what was sent.
 */
const useFetchClass = () => {
  const queryServer = useServerQuery();
  return async ({ id }: { id: number }) => (await queryServer(classQuery, { input: { id } }))?.class;
};

/**
 * Cancels the class, or this class and all later ones of its series. Uses the saved start time, not the one
 * in the form.
 */
const useClassCancellation = (
  navigation: ScreenProps<"UpdateClassSchedule">["navigation"],
  classInstance?: ScheduledClass,
) => {
  const [cancelClass] = useSendMutation(cancelClassMutation);
  const [cancelClassRepeatRule] = useSendMutation(cancelClassRepeatRuleMutation);
  const fetchClass = useFetchClass();
  // The outcome check accepts the cancellation only if isCancelled is exactly true, so null or a
  // missing class doesn't count. The key differs from that of a change, which keeps the two kinds
  // of requests for the same class apart.
  const sendOnce = useSendOnce({
    outcomeCheck: createChangeCheck(fetchClass, ({ isCancelled }) => isCancelled === true, classInstance),
    key: `ClassCancellation:${classInstance?.id}`,
    // A series is cancelled by ending its repeat rule one second before this class: with a start
    // time of 1,800, endingTime is 1,799, so this class falls after the end too. That request
    // takes the id of the rule, whereas the other one takes the id of the class.
    send: async ({ id, isSeries, note, repeatRule, startTime }: Cancellation) =>
      isSeries && repeatRule && startTime != null
        ? cancelClassRepeatRule({ input: { endingTime: startTime - 1, id: repeatRule.id, note } })
        : cancelClass({ input: { id, note } }),
    duplicateRisk: "people",
  });
  return useEditForm({
    backupRouteName: "InstructorSchedule",
    empty: { note: "" },
    openNextScreen: generateReset({ navigation, routeName: "InstructorSchedule" }),
    navigation,
    // The class and isSeries come from the arguments of save, after the form's own values, so the
    // request describes the class that was passed when the button was pressed.
    send: ({ note }, { id, repeatRule, startTime }: ScheduledClass, isSeries: boolean) =>
      sendOnce({ id, isSeries, note, repeatRule, startTime }),
    // The server rejects the cancellation if the live stream has ended in the meantime.
    showError: (error) =>
      isRejected(error) && classInstance && getClassPhase(classInstance) === "PAST"
        ? showErrorAlert(error, "Too late", "This class can no longer be cancelled.")
        : showErrorAlert(error),
  });
};

export const UpdateClassScheduleDataLayer = ({ navigation, route }: ScreenProps<"UpdateClassSchedule">) => {
  const id = route.params?.id;
  const [dialog, setDialog] = useState<Dialog | null>(null);
  const { data, error, loading, refetch } = useQuery(
    classQuery,
    // Ignores the cache. If it was outdated, saving the form would restore the old values.
    id == null ? skipToken : { ...networkOnly, variables: { input: { id } } },
  );
  const { retained: classInstance, ...state } = useRetainedData(data?.class, {
    filters: String(id),
    loading,
  });
  // The hook's result is unused and ignoreResults avoids a render for each event. The form reads
  // the class from the query above.
  useSubscription(
    liveStreamStatusUpdatedSubscription,
    id == null
      ? skipToken
      : { context: { catchUp: refetch }, ignoreResults: true, variables: { input: { classId: id } } },
  );
  // The phase depends on the clock as well as on the data, so it can change while the screen is
  // open without any new response. Until the class has loaded, it counts as planned.
  const phase = useTimeDependentValue(() => (classInstance ? getClassPhase(classInstance) : "PLANNED"));
  const choices = parseChoices(route.params);
  // A newly picked place wins over the stored one. The fallback is needed here because
  // getStoredParams doesn't include the place, so addStoredParams never puts it into the route.
  const googlePlaceId = choices.googlePlaceId ?? classInstance?.googlePlace?.id;
  const { data: placeData } = useQuery(
    googlePlaceQuery,
    googlePlaceId ? { fetchPolicy: "cache-first", variables: { input: { googlePlaceId } } } : skipToken,
  );

  // As an effect event, this reads the latest class and route parameters without making them
  // dependencies. Parameters that are already set are left alone.
  const addStoredParams = useEffectEvent(() => {
    if (!classInstance) return;
    setParams({
      navigation,
      params: getMissingParams(getStoredParams(classInstance), route.params),
    });
  });
  // Runs again only when the id changes, for example from undefined to the loaded class. A refetch
  // of the same class therefore doesn't fill in parameters again.
  useEffect(() => addStoredParams(), [classInstance?.id]);

  const [updateClass] = useSendMutation(updateClassMutation);
  // After an unclear outcome, isChangeSaved can tell from the stored class whether the change
  // arrived. It leaves out the note, which can't be read back.
  const sendOnce = useSendOnce({
    outcomeCheck: createChangeCheck(useFetchClass(), isChangeSaved, classInstance),
    key: `ClassChange:${id}`,
    send: (input: ClassChange) => updateClass({ input }),
    duplicateRisk: "people",
  });
  const { change, goBack, isSaving, save, values, valuesToSend } = useEditForm({
    backupRouteName: "InstructorDashboard",
    empty: EMPTY_FORM_TEXTS,
    isLoading: state.isLoading,
    navigation,
    // The order of the spreads matters: choices has its own googlePlaceId, which is undefined if
    // no place was picked. The later googlePlaceId replaces it with the stored place.
    send: (typedTexts, { id: classId }: ScheduledClass) =>
      sendOnce({ ...typedTexts, ...choices, googlePlaceId, id: classId }),
    stored: classInstance && getStoredTexts(classInstance),
    showError: (error) => showClassSaveError(showErrorAlert, error),
    showSuccess: (leave) => {
      setDialog(null);
      leave();
    },
  });
  const cancellation = useClassCancellation(navigation, classInstance);
  // Either request blocks both saving and closing the dialog, so a change and a cancellation can't
  // be started on top of each other from this screen.
  const isSending = isSaving || cancellation.isSaving;
  const isSeries = dialog === "cancelSeries";
  // The name is the one text that is checked before the confirmation opens. If it is missing, an
  // alert appears instead and nothing is sent.
  const openConfirmation = () => {
    const missingFields = getMissingFieldLabels({ name: valuesToSend.name });
    if (missingFields.length) alert(MISSING_FIELDS_TITLE, getMissingFieldsText(missingFields));
    else setDialog("save");
  };
  const saveChanges = () => {
    if (!classInstance) return;
    // Checks the phase again, because the class may have started in the meantime.
    const latestPhase = getClassPhase(classInstance);
    // The locked values depend on the phase: none while planned, the time while on air, and also
    // the capacity, place and directions once past.
    const { params, texts } = getLockedValues(classInstance, latestPhase);
    if (hasChangedLockedValue({ ...choices, ...values }, { ...params, ...texts })) {
      showErrorAlert(
        undefined,
        "Too late",
        "The class has already started, so its time and location can no longer be changed.",
      );
      // Restoring takes two calls, because the pickers read the route parameters and the text
      // fields read the form state.
      setParams({ navigation, params });
      return change(texts);
    }
    // A start of 1,800 with 45 minutes ends at 4,500, so from that moment on this duration is
    // refused. Other phases don't need the check, because their duration is locked.
    if (latestPhase === "PLANNED" && wouldClassBeOver(choices, classInstance)) {
      return showErrorAlert(undefined, "Too late", "With this duration, the class would already be over.");
    }
    save(classInstance);
  };
  // The confirmation stays open while the request is pending. Otherwise, the instructor could think that
  // nobody was notified.
  const onClose = () => !isSending && setDialog(null);

  // Has to stay below all hooks, because React needs the same hooks on each render. Other failures
  // than a confirmed missing class are shown by the frame.
  if (id == null || (state.hasFailed && isConfirmedMissing(error))) return <NotFound />;
  const sharedNoteValue = {
    isSending,
    name: values.name,
    onClose,
    scheduledAttendeesTotal: classInstance?.scheduledAttendees?.length ?? 0,
  };
  return (
    <CancelClassNoteContext
      value={{
        ...sharedNoteValue,
        dates: getAffectedDatesText(classInstance?.repeatRule, isSeries),
        format: classInstance?.format ?? null,
        isSeries,
        note: cancellation.values.note,
        // Passes the loaded class rather than the form's choices, so an unsaved new start time
        // can't shift the end of the series. Does nothing before the class has loaded.
        onCancel: () => classInstance && cancellation.save(classInstance, isSeries),
        onChangeNote: (note) => cancellation.change({ note }),
        startTime: classInstance?.startTime ?? null,
      }}
    >
      <UpdateClassScheduleNoteContext
        value={{
          ...sharedNoteValue,
          dates: getAffectedDatesText(classInstance?.repeatRule, false),
          note: values.note,
          // The note is one of the form's texts, so it is sent together with the other changes.
          onChangeNote: (note) => change({ note }),
          onSave: saveChanges,
          startTime: choices.startTime,
        }}
      >
        <ClassFormFrame
          canSave={classInstance !== undefined && !isSending}
          hasFailed={state.hasFailed}
          isLoading={state.isLoading}
          isSaving={isSending}
          onCancel={goBack}
          onSave={openConfirmation}
          title="Edit Event Details"
        >
          {classInstance && (
            <UpdateClassSchedule
              choices={choices}
              classInstance={classInstance}
              navigation={navigation}
              onChange={change}
              onOpen={setDialog}
              phase={phase}
              place={placeData?.googlePlace}
              values={values}
            />
          )}
        </ClassFormFrame>
        <Dialogs
          dialog={dialog}
          isRepeated={classInstance?.repeatRule != null}
          onClose={onClose}
          onOpen={setDialog}
        />
      </UpdateClassScheduleNoteContext>
    </CancelClassNoteContext>
  );
};
