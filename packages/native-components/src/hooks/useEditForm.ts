import type { ErrorLike } from "@apollo/client";
import { useRef, useState } from "react";
import type { RouteName, ScreenProps } from "../routes";
import { showErrorAlert } from "../utilities/errors";
import { goBack } from "../utilities/navigation";
import { useAfterAutocorrect } from "./useAfterAutocorrect";
import { useExclusiveAction } from "./useExclusiveAction";
import { usePendingWork } from "./usePendingWork";
import { usePreventLeaving } from "./usePreventLeaving";

type Options<Values, Args extends unknown[], Stored> = Pick<Parameters<typeof goBack>[0], "backupParams"> & {
  /** Where the form leads when it is the only screen, as after a link. */
  backupRouteName: RouteName;
  /** Stands in the fields that are neither stored nor changed. */
  empty: Values;
  /** Leads on from the stored record, where that isn't back. */
  openNextScreen?: (record: Stored) => void;
  /** Whether the stored values are still to come. A form for something new has none. */
  isLoading?: boolean;
  navigation: Pick<ScreenProps["navigation"], "addListener" | "dispatch" | "getState" | "isFocused">;
  /** Sends the form. What a press hands to `save` comes after the values. */
  send: (values: Values, ...args: Args) => Promise<{ error?: ErrorLike; record?: Stored }>;
  stored?: Values | null;
  /** Tells the person that it worked, where the design wants it, and then calls `leave`. */
  showSuccess?: (leave: () => void) => void;
  /** Tells the person why it didn't. */
  showError?: (error: ErrorLike) => void;
};

const leaveImmediately = (leave: () => void): void => leave();

/**
 * The rule of every form. It leaves only on a stored record, once, and only while it is on top. The stored values fill
 * only what hasn't been changed by hand, and a refusal says so and keeps what was typed: no way back closes the form before
 * the server has answered.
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
  const isChanged = Object.keys(changes).length > 0;
  usePendingWork(isChanged);
  // What isn't known yet would be stored as empty.
  const areValuesKnown = !isLoading || Object.keys(empty).every((name) => name in changes);
  const leave = (record?: Stored) => {
    if (openNextScreen && record) openNextScreen(record);
    else goBack({ backupParams, backupRouteName, navigation });
  };
  const leaveWhenFocused = (record?: Stored) => {
    if (navigation.isFocused()) return leave(record);
    // Whoever comes back from a picker would store the same a second time.
    const unsubscribe = navigation.addListener("focus", () => {
      unsubscribe();
      leave(record);
    });
  };
  const isStored = useRef(false);
  const [save, isSaving] = useExclusiveAction(async (...args: Args) => {
    // While the editor moves away it can still be pressed.
    if (!navigation.isFocused()) return;
    isStored.current = false;
    const { error, record } = await send(values, ...args);
    isStored.current = !error;
    if (error) showError(error);
    else showSuccess(() => leaveWhenFocused(record));
  });
  usePreventLeaving(isSaving, (continueLeaving) => {
    if (isStored.current) continueLeaving();
  });
  return {
    canSave: areValuesKnown && !isSaving && isChanged,
    /** Does nothing while the form is sent: what came too late for that would be lost with the form. */
    change: (change: Partial<Values>): void => {
      if (!isSaving) setChanges((current) => ({ ...current, ...change }));
    },
    /** Leaves without saving, to where a saved form leads. */
    goBack: (): void => leave(),
    isSaving,
    save: useAfterAutocorrect((...args: Args) => void save(...args)),
    values,
  };
};
