import type { ErrorLike } from "@apollo/client";
import { useRef, useState } from "react";
import type { RouteName, ScreenProps } from "../routes";
import { showErrorAlert } from "../utilities/errors";
import { goBack } from "../utilities/navigation";
import { emptyIfBlank } from "../utilities/texts";
import { useAfterAutocorrect } from "./useAfterAutocorrect";
import { useExclusiveAction } from "./useExclusiveAction";
import { usePendingWork } from "./usePendingWork";
import { usePreventLeaving } from "./usePreventLeaving";

type Options<Values, Args extends unknown[], Stored> = Pick<Parameters<typeof goBack>[0], "backupParams"> & {
  /**
   * The screen that opens after the form if there is no previous screen. For example, a link may have opened
   * the form.
   */
  backupRouteName: RouteName;
  /**
   * The initial values of all fields. A field has this value until it is changed or its stored value has
   * loaded.
   */
  empty: Values;
  /**
   * Opens the next screen after the record was saved. Without this function, the form returns to the previous
   * screen.
   */
  openNextScreen?: (record: Stored) => void;
  /** Whether the stored values are still loading. Leave it out if the form creates a new record. */
  isLoading?: boolean;
  navigation: Pick<ScreenProps["navigation"], "addListener" | "dispatch" | "getState" | "isFocused">;
  /** Sends the form to the server. Called with `valuesToSend` and the arguments of `save`. */
  send: (values: Values, ...args: Args) => Promise<{ error?: ErrorLike; record?: Stored }>;
  stored?: Values | null;
  /**
   * Shows that the form was saved, and calls `leave` afterwards. Without this function, the form closes
   * immediately.
   */
  showSuccess?: (leave: () => void) => void;
  /** Shows why the form couldn't be saved. */
  showError?: (error: ErrorLike) => void;
};

/** Returns a copy of the values in which texts of only spaces are empty. */
const emptyBlankTexts = <Values extends object>(values: Values): Values =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      typeof value === "string" ? emptyIfBlank(value) : value,
    ]),
  ) as Values;

const leaveImmediately = (leave: () => void): void => leave();

/**
 * Manages the values of a form, and saves them. The user can't leave the form while it is being saved. After
 * a success, the form closes. After an error, it stays open with everything that the user has typed. Stored
 * values that load late don't replace the user's changes.
 */
export const useEditForm = <Values extends object, Args extends unknown[] = [], Stored = unknown>({
  backupParams,
  backupRouteName,
  empty,
  openNextScreen,
  isLoading = false,
  navigation,
  send,
  stored,
  showError = showErrorAlert,
  showSuccess = leaveImmediately,
}: Options<Values, Args, Stored>) => {
  const [changes, setChanges] = useState<Partial<Values>>({});
  const values: Values = { ...empty, ...stored, ...changes };
  const valuesToSend = emptyBlankTexts(values);
  const isChanged = Object.keys(changes).length > 0;
  usePendingWork(isChanged);
  // Prevents saving while the stored values are loading, unless the user has changed all fields. The
  // unchanged ones would be saved as empty.
  const areValuesKnown = !isLoading || Object.keys(empty).every((name) => name in changes);
  const leave = (record?: Stored) => {
    if (openNextScreen && record) openNextScreen(record);
    else goBack({ backupParams, backupRouteName, navigation });
  };
  const leaveWhenFocused = (record?: Stored) => {
    if (navigation.isFocused()) return leave(record);
    // The user has opened another screen on top of the form, such as a picker. The form closes when they
    // return to it. Otherwise, they might save it a second time.
    const unsubscribe = navigation.addListener("focus", () => {
      unsubscribe();
      leave(record);
    });
  };
  const isStored = useRef(false);
  const [save, isSaving] = useExclusiveAction(async (...args: Args) => {
    // The user can still press the button during the animation that closes the form.
    if (!navigation.isFocused()) return;
    isStored.current = false;
    const { error, record } = await send(valuesToSend, ...args);
    isStored.current = !error;
    if (error) showError(error);
    else showSuccess(() => leaveWhenFocused(record));
  });
  usePreventLeaving(isSaving, (continueLeaving) => {
    if (isStored.current) continueLeaving();
  });
  return {
    canSave: areValuesKnown && !isSaving && isChanged,
    /**
     * Changes the values of fields. Does nothing while the form is being saved, because the request wouldn't
     * contain the change.
     */
    change: (change: Partial<Values>): void => {
      if (!isSaving) setChanges((current) => ({ ...current, ...change }));
    },
    /** Closes the form without saving. */
    goBack: (): void => leave(),
    isSaving,
    save: useAfterAutocorrect((...args: Args) => void save(...args)),
    /** The values that the fields show. */
    values,
    /** The values that `send` gets. A text that only consists of spaces is empty. */
    valuesToSend,
  };
};
