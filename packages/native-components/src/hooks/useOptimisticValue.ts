import type { ApolloClient, ErrorLike } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useSyncExternalStore } from "react";
import { OutcomeUnknownError, SessionEndedError } from "../graphql";

type Options<Value> = {
  /**
   * Identifies the record and its field, as in `Gym2:7.isFavorite`. All components that show the value have to use the same key.
   */
  key: string;
  /** The value on the server. Undefined until it is known. */
  value?: Value | null;
  send: (value: Value) => Promise<{ error?: ErrorLike }>;
  /** Called once the latest value was saved or has failed to save. */
  onSettled?: (value: Value, error?: ErrorLike) => void;
};

type PendingChange = { outcome?: Promise<ErrorLike | undefined>; value: unknown };

/**
 * The changes that haven't been saved yet, by the `key` of their value. They are stored separately for each client, because every
 * user has their own client.
 */
const pendingChangesByClient = new WeakMap<ApolloClient, Map<string, PendingChange>>();
const listeners = new Set<() => void>();

/**
 * How long the new value stays in place after the response, in milliseconds. Lists need this time to render the changed record,
 * and would show the old value until then.
 */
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
      // The user has signed out. Don't send a newer value any more, because it could be saved for the next user.
      if (error instanceof SessionEndedError) return error;
      if (!error) await new Promise((resolve) => setTimeout(resolve, RENDER_MS));
      // If the user has changed the value again in the meantime, the newer value is sent, even after an error: perhaps only the
      // response was lost, and the server has already saved the older value.
    } while (pendingChange.value !== sent);
  } finally {
    pendingChanges.delete(key);
    notify();
  }
  // The outcome is unknown, but the user can safely make the same change again. So this is reported as a normal network error,
  // whose alert can say what wasn't saved.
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
 * same key show the new value. If saving fails, they show the server's value again.
 *
 * There is only one request at a time for each key. If the user changes the value again while it is being saved, the newest value
 * is sent afterwards, unless it has already been saved.
 *
 * Returns the value to show, a function that changes it, and a function that waits until the value is saved and resolves to the
 * error, if there is one.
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
