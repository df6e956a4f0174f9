import type { ApolloClient, ErrorLike } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useSyncExternalStore } from "react";
import { OutcomeUnknownError, SessionEndedError } from "../graphql";

type Options<Value> = {
  /**
   * Identifies the record and its field, as in `Gym2:7.isFavorite`. All components that show the value have to use the same key.
   */
  key: string;
  /** The server's value. Undefined until it is known. */
  value?: Value | null;
  send: (value: Value) => Promise<{ error?: ErrorLike }>;
  /** Called once the latest value was saved or has failed to save. */
  onSettled?: (value: Value, error?: ErrorLike) => void;
};

type PendingChange = { outcome?: Promise<ErrorLike | undefined>; value: unknown };

/** The values that haven't been saved yet, by their keys. They are stored by client, as each user has their own. */
const pendingChangesByClient = new WeakMap<ApolloClient, Map<string, PendingChange>>();
const listeners = new Set<() => void>();

/** Lists render a changed record a moment after the response. Without this delay, the old value would show in between. */
const RENDER_MS = 100;

const subscribe = (onChange: () => void) => {
  listeners.add(onChange);
  return () => listeners.delete(onChange);
};

const notify = () => {
  for (const onChange of listeners) onChange();
};

const getPendingChanges = (client: ApolloClient) => {
  const pendingChanges = pendingChangesByClient.get(client) ?? new Map<string, PendingChange>();
  pendingChangesByClient.set(client, pendingChanges);
  return pendingChanges;
};

const savePendingChange = async <Value>(
  pendingChanges: Map<string, PendingChange>,
  pendingChange: PendingChange,
  { key, onSettled, send }: Options<Value>,
): Promise<ErrorLike | undefined> => {
  let sent: Value;
  let error: ErrorLike | undefined;
  try {
    do {
      sent = pendingChange.value as Value;
      ({ error } = await send(sent));
      // The user has signed out. A newer value must not be sent in the name of the next user.
      if (error instanceof SessionEndedError) return error;
      if (!error) await new Promise((resolve) => setTimeout(resolve, RENDER_MS));
      // A newer value is sent even after an error: if only the response was lost, the server has already saved the older value.
    } while (pendingChange.value !== sent);
  } finally {
    pendingChanges.delete(key);
    notify();
  }
  // The user can safely repeat the change, even if it was saved. So it is reported as a normal network error, and the alert can
  // say what to repeat.
  if (error instanceof OutcomeUnknownError) error = new TypeError("Network request failed");
  onSettled?.(sent, error);
  return error;
};

const queueChange = <Value>(client: ApolloClient, options: Options<Value>, value: Value): void => {
  const pendingChanges = getPendingChanges(client);
  const pendingChange: PendingChange = pendingChanges.get(options.key) ?? { value };
  pendingChange.value = value;
  pendingChanges.set(options.key, pendingChange);
  notify();
  pendingChange.outcome ??= savePendingChange(pendingChanges, pendingChange, options);
};

/**
 * Shows a new value at once and saves it in the background, for toggles such as favorites and settings. All components with the
 * same key show the new value. Only one request for a key is in flight at a time. A newer value waits for its response, and isn't
 * sent if the user has changed it back in the meantime. After an error, the server's value shows again. Returns the value to
 * show, a function that changes it, and a function that waits until it is saved and resolves to the error, if any.
 */
export const useOptimisticValue = <Value extends string | number | boolean | readonly number[]>(
  options: Options<Value>,
) => {
  const client = useApolloClient();
  const getPendingChange = () => pendingChangesByClient.get(client)?.get(options.key);
  const pendingChange = useSyncExternalStore(subscribe, () => getPendingChange()?.value as Value | undefined);
  const setValue = (value: Value): void => queueChange(client, options, value);
  const waitForSave = async () => getPendingChange()?.outcome;
  return [pendingChange ?? options.value, setValue, waitForSave] as const;
};
