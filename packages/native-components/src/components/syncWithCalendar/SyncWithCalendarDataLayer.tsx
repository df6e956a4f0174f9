/*
 * Lets a user copy booked classes to a calendar on their phone and remove them again. The calendar
 * id in the Redux store says whether syncing is on, and so decides the label and what a press
 * does. Turning it on goes from finding calendars to a choice in an action sheet, then stores the
 * id and writes the events. Turning it off asks first, removes the events and clears the id.
 */
import { alert, useActionSheet } from "@quorvale/device";
import { useDispatch, useSelector } from "react-redux";
import { assets } from "../../assets";
import { useSendMutation } from "../../graphql";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { type RootState, reduxStore } from "../../reduxStore";
import { storeCalendarEventMutation } from "../../utilities/calendar";
import { promptOpenSettings } from "../../utilities/device";
import { Button } from "../button";
import {
  addClassesToCalendar,
  findWritableCalendars,
  getCalendarTitle,
  removeClassesFromCalendar,
  type SyncedClass,
} from "./SyncWithCalendar.utils";

const { clearCalendarId, setCalendarId } = reduxStore.user.actions;

export const SyncWithCalendarDataLayer = ({ classes }: { classes: readonly SyncedClass[] }) => {
  const isSyncing = useSelector(({ user }: RootState) => Boolean(user.calendarId));
  const dispatch = useDispatch();
  const { showActionSheetWithOptions } = useActionSheet();
  const [storeCalendarEvent] = useSendMutation(storeCalendarEventMutation);
  // Runs one action at a time. If the user could stop syncing before all events are written, some of them
  // would stay in the calendar.
  const [run, isRunning] = useExclusiveAction((action: () => Promise<unknown>) => action());

  const stopSyncing = async () => {
    // The events go first. If removing them fails, the id stays in the store and the button still
    // offers to stop syncing.
    await removeClassesFromCalendar(classes);
    dispatch(clearCalendarId());
  };
  const chooseCalendar = async () => {
    const calendars = await findWritableCalendars();
    // The list is also empty if access was denied or reading the calendars failed, so the user is
    // sent to the settings in these cases too.
    if (!calendars.length) {
      promptOpenSettings(
        "No calendar to sync with",
        "Allow access to your calendar in your phone’s settings.",
      );
      return;
    }
    const options = [...calendars.map(getCalendarTitle), "Cancel"];
    // "Cancel" comes after the calendars: with two of them, it has index 2. Neither that index nor
    // the default of -1 finds a calendar, so the callback ends without a change.
    showActionSheetWithOptions({ cancelButtonIndex: calendars.length, options }, (index = -1) => {
      const calendarId = calendars[index]?.id;
      if (calendarId === undefined) return;
      dispatch(setCalendarId(calendarId));
      // Needs its own `run`, because `chooseCalendar` doesn't wait for the user's choice. The id
      // is already stored by now, so the button reads "Syncing With Calendar" but stays disabled
      // while the events are written.
      void run(() => addClassesToCalendar({ calendarId, classes, storeCalendarEvent }));
    });
  };
  const confirmStopSyncing = () =>
    alert("Are you sure?", "Do you want to stop syncing your calendar?", [
      { text: "Yes", style: "destructive", onPress: () => void run(stopSyncing) },
      { text: "No", style: "cancel" },
    ]);
  return (
    <Button
      color={isSyncing ? "blue" : null}
      disabled={isRunning}
      onPress={isSyncing ? confirmStopSyncing : () => void run(chooseCalendar)}
      prependImage={assets.calendar}
    >
      {isSyncing ? "Syncing With Calendar" : "Sync With Calendar"}
    </Button>
  );
};
