import { alert, useActionSheet } from "@quorvale/device";
import { useDispatch, useSelector } from "react-redux";
import { assets } from "../../assets";
import { useSendMutation } from "../../graphql";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { type RootState, reduxStore } from "../../reduxStore";
import { calendarEventMutation } from "../../utilities/calendar";
import { promptOpenSettings } from "../../utilities/device";
import { Button } from "../button";
import {
  addClasses,
  findCalendars,
  getCalendarTitle,
  removeClasses,
  type SyncedClass,
} from "./SyncWithCalendar.utils";

const { clearCalendarId, setCalendarId } = reduxStore.user.actions;

export const SyncWithCalendarDataLayer = ({ classes }: { classes: readonly SyncedClass[] }) => {
  const isSyncing = useSelector(({ user }: RootState) => Boolean(user.calendarId));
  const dispatch = useDispatch();
  const { showActionSheetWithOptions } = useActionSheet();
  const [storeCalendarEvent] = useSendMutation(calendarEventMutation);
  // Whoever stops has to find all events written.
  const [run, isRunning] = useExclusiveAction((action: () => Promise<unknown>) => action());

  const stop = async () => {
    await removeClasses(classes);
    dispatch(clearCalendarId());
  };
  const chooseCalendar = async () => {
    const calendars = await findCalendars();
    if (!calendars.length) {
      promptOpenSettings(
        "No calendar to sync with",
        "Allow Quorvale to use your calendar in the phone’s settings.",
      );
      return;
    }
    const options = [...calendars.map(getCalendarTitle), "Cancel"];
    showActionSheetWithOptions({ cancelButtonIndex: calendars.length, options }, (index = -1) => {
      const calendarId = calendars[index]?.id;
      if (calendarId === undefined) return;
      dispatch(setCalendarId(calendarId));
      void run(() => addClasses({ calendarId, classes, storeCalendarEvent }));
    });
  };
  const askToStop = () =>
    alert("Are you sure?", "Do you want to stop syncing your calendar?", [
      { text: "Yes", style: "destructive", onPress: () => void run(stop) },
      { text: "No", style: "cancel" },
    ]);
  return (
    <Button
      color={isSyncing ? "blue" : null}
      disabled={isRunning}
      onPress={isSyncing ? askToStop : () => void run(chooseCalendar)}
      prependImage={assets.calendar}
      size="medium"
    >
      {isSyncing ? "Syncing With Calendar" : "Sync With Calendar"}
    </Button>
  );
};
