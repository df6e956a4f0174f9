import { skipToken, useQuery, useSubscription } from "@apollo/client/react";
import { useEffect, useEffectEvent, useState } from "react";
import { NotFound } from "../../components/notFound";
import { isMissing, isRejected, networkOnly, useSendMutation, useServerQuery } from "../../graphql";
import { useEditForm } from "../../hooks/useEditForm";
import { useNow } from "../../hooks/useNow";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import { generateReset, generateSetParams } from "../../utilities/navigation";
import { checkByChange, useSendOnce } from "../../utilities/unconfirmedRequests";
import { ClassFormFrame, showClassSaveError } from "../classForm";
import { CancelClassNoteContext, getDatesText, UpdateClassScheduleNoteContext } from "../notesToAttendees";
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
  getIsStored,
  getIsTooLate,
  getLockedValues,
  getMissingParams,
  getPhase,
  getStoredParams,
  getStoredTexts,
  getWouldBeOver,
  NOTHING_TYPED,
  readParams,
} from "./UpdateClassSchedule.utils";

type Cancellation = Pick<ScheduledClass, "id" | "repeatRule" | "startTime"> & {
  isSeries: boolean;
  note: string;
};

const useFindClass = () => {
  const queryServer = useServerQuery();
  return async ({ id }: { id: number }) => (await queryServer(classQuery, { input: { id } }))?.class;
};

/** Cancels the class or, from it on, its series as they are stored, whatever was typed since. */
const useCancellation = (
  navigation: ScreenProps<"UpdateClassSchedule">["navigation"],
  classInstance?: ScheduledClass,
) => {
  const [cancelClass] = useSendMutation(cancelClassMutation);
  const [cancelClassRepeatRule] = useSendMutation(cancelClassRepeatRuleMutation);
  const findClass = useFindClass();
  const sendOnce = useSendOnce({
    outcomeCheck: checkByChange(findClass, ({ isCancelled }) => isCancelled === true, classInstance),
    key: `ClassCancellation:${classInstance?.id}`,
    send: async ({ id, isSeries, note, repeatRule, startTime }: Cancellation) =>
      isSeries && repeatRule && startTime != null
        ? cancelClassRepeatRule({ input: { endingTime: startTime - 1, id: repeatRule.id, note } })
        : cancelClass({ input: { id, note } }),
    duplicateRisk: "people",
  });
  return useEditForm({
    backupRouteName: "InstructorSchedule",
    empty: { note: "" },
    goOn: generateReset({ navigation, routeName: "InstructorSchedule" }),
    navigation,
    send: ({ note }, { id, repeatRule, startTime }: ScheduledClass, isSeries: boolean) =>
      sendOnce({ id, isSeries, note, repeatRule, startTime }),
    // The stream may have ended while the question stood open.
    showError: (error) =>
      isRejected(error) && classInstance && getPhase(classInstance) === "PAST"
        ? showErrorAlert(error, "Too late", "This class can’t be cancelled any more.")
        : showErrorAlert(error),
  });
};

export const UpdateClassScheduleDataLayer = ({ navigation, route }: ScreenProps<"UpdateClassSchedule">) => {
  const id = route.params?.id;
  const [dialog, setDialog] = useState<Dialog | null>(null);
  const { data, error, loading, refetch } = useQuery(
    classQuery,
    // What the cache holds may be older, and the next "Save" would bring it back.
    id == null ? skipToken : { ...networkOnly, variables: { input: { id } } },
  );
  const { retained: classInstance, ...state } = useRetainedData(data?.class, {
    filters: String(id),
    loading,
  });
  useSubscription(
    liveStreamStatusUpdatedSubscription,
    id == null
      ? skipToken
      : { context: { catchUp: refetch }, ignoreResults: true, variables: { input: { classId: id } } },
  );
  const phase = useNow(() => (classInstance ? getPhase(classInstance) : "PLANNED"));
  const choices = readParams(route.params);
  const googlePlaceId = choices.googlePlaceId ?? classInstance?.googlePlace?.id;
  const { data: placeData } = useQuery(
    googlePlaceQuery,
    googlePlaceId ? { fetchPolicy: "cache-first", variables: { input: { googlePlaceId } } } : skipToken,
  );

  const addStoredParams = useEffectEvent(() => {
    if (!classInstance) return;
    generateSetParams({
      navigation,
      params: getMissingParams(getStoredParams(classInstance), route.params),
    })();
  });
  useEffect(() => addStoredParams(), [classInstance?.id]);

  const [updateClass] = useSendMutation(updateClassMutation);
  const sendOnce = useSendOnce({
    outcomeCheck: checkByChange(useFindClass(), getIsStored, classInstance),
    key: `ClassChange:${id}`,
    send: (input: ClassChange) => updateClass({ input }),
    duplicateRisk: "people",
  });
  const { change, goBack, isSaving, save, values } = useEditForm({
    backupRouteName: "InstructorDashboard",
    empty: NOTHING_TYPED,
    isLoading: state.isLoading,
    navigation,
    send: (typed, { id: classId }: ScheduledClass) =>
      sendOnce({ ...typed, ...choices, googlePlaceId, id: classId }),
    stored: classInstance && getStoredTexts(classInstance),
    showError: showClassSaveError,
    showSuccess: (leave) => {
      setDialog(null);
      leave();
    },
  });
  const cancellation = useCancellation(navigation, classInstance);
  const isSending = isSaving || cancellation.isSaving;
  const isSeries = dialog === "cancelSeries";
  const confirm = () => {
    if (!classInstance) return;
    // The class may have begun since something was changed, also while the question stood open.
    const latestPhase = getPhase(classInstance);
    const { params, texts } = getLockedValues(classInstance, latestPhase);
    if (getIsTooLate({ ...choices, ...values }, { ...params, ...texts })) {
      showErrorAlert(
        undefined,
        "Too late",
        "The class has begun, so its time and place can’t be changed any more.",
      );
      generateSetParams({ navigation, params })();
      return change(texts);
    }
    if (latestPhase === "PLANNED" && getWouldBeOver(choices, classInstance)) {
      return showErrorAlert(undefined, "Too late", "The class would be over already.");
    }
    save(classInstance);
  };
  // Whoever left the question would think that nobody was told.
  const onClose = () => !isSending && setDialog(null);

  if (id == null || (state.hasFailed && isMissing(error))) return <NotFound />;
  const about = {
    isSending,
    name: values.name,
    onClose,
    scheduledAttendeesTotal: classInstance?.scheduledAttendees?.length ?? 0,
  };
  return (
    <CancelClassNoteContext
      value={{
        ...about,
        dates: getDatesText(classInstance?.repeatRule, isSeries),
        format: classInstance?.format ?? null,
        isSeries,
        note: cancellation.values.note,
        onCancel: () => classInstance && cancellation.save(classInstance, isSeries),
        onChangeNote: (note) => cancellation.change({ note }),
        startTime: classInstance?.startTime ?? null,
      }}
    >
      <UpdateClassScheduleNoteContext
        value={{
          ...about,
          dates: getDatesText(classInstance?.repeatRule, false),
          note: values.note,
          onChangeNote: (note) => change({ note }),
          onSave: confirm,
          startTime: choices.startTime,
        }}
      >
        <ClassFormFrame
          canSave={classInstance !== undefined && !isSending}
          hasFailed={state.hasFailed}
          isLoading={state.isLoading}
          isSaving={isSending}
          onCancel={goBack}
          onSave={() => setDialog("save")}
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
