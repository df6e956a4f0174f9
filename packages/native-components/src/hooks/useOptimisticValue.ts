import type { ApolloClient, ErrorLike } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useSyncExternalStore } from "react";
import { OutcomeUnknownError, SessionEndedError } from "../graphql";

type Options<Value> = {
  /**
   * Identifies the record and its field, as in `Gym2:7.isFavorite`. All components that show the value need
   * the same key.
   */
  key: string;
  /** The value on the server. Undefined until it is known. */
  value?: Value | null;
  send: (value: Value) => Promise<{ error?: ErrorLike }>;
  /** Called when the latest value was saved, or couldn't be saved. */
  onSettled?: (value: Value, error?: ErrorLike) => void;
};

type PendingChange = { outcome?: Promise<ErrorLike | undefined>; value: unknown };

/**
 * The changes that haven't been saved yet, by `key`. Each user has their own client, and each client its own
 * map.
 */
const pendingChangesByClient = new WeakMap<ApolloClient, Map<string, PendingChange>>();
const listeners = new Set<() => void>();

/**
 * How long the new value stays on screen after the response, in milliseconds. Lists need this time to
 * re-render, and would show the old value until then.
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
      // The user has signed out. Don't send a newer value, because it could be saved for the next user.
      if (error instanceof SessionEndedError) return error;
      if (!error) await new Promise((resolve) => setTimeout(resolve, RENDER_MS));
      // Sends the newer value if the user has changed the value again. This also happens after an error,
      // because the server may have saved the older value although its response was lost.
    } while (pendingChange.value !== sent);
  } finally {
    pendingChanges.delete(key);
    notify();
  }
  // Reports a normal network error, because its alert can say what wasn't saved. The user can safely make the
  // same change again.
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
 * Shows a new value at once, and saves it in the background. Use it for toggles such as favorites and
 * settings. All components with the same `key` show the new value. If it can't be saved, they show the
 * server's value again.
 *
 * Each `key` has only one request at a time. If the user changes the value again in the meantime, the latest
 * value is sent afterwards.
 *
 * Returns the value to show, a function that changes it, and a function that waits until the value is saved.
 * The last one resolves to the error, if there is one.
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
