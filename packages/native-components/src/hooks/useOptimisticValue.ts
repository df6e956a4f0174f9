import type { ApolloClient, ErrorLike } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useSyncExternalStore } from "react";
import { OutcomeUnknownError, SessionEndedError } from "../graphql";

type Options<Value> = {
  /** Names what is changed of which record, alike wherever it is shown: `Gym2:7.isFavorite`. */
  key: string;
  /** What the server has. Absent until that is known. */
  value?: Value | null;
  send: (value: Value) => Promise<{ error?: ErrorLike }>;
  /** Hears once whether the server took what was pressed last. */
  onSettled?: (value: Value, error?: ErrorLike) => void;
};

type PendingChange = { outcome?: Promise<ErrorLike | undefined>; value: unknown };

/** What was pressed last, by key, as long as the server hasn't taken it. Each person has a client of their own. */
const pendingChangesByClient = new WeakMap<ApolloClient, Map<string, PendingChange>>();
const listeners = new Set<() => void>();

/** Lists draw a changed record a little after the answer. The old state would show in between. */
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
      // What was pressed since would be sent in the next person's name.
      if (error instanceof SessionEndedError) return error;
      if (!error) await new Promise((resolve) => setTimeout(resolve, RENDER_MS));
      // After a failure too: when only the answer was lost, the server has to hear of what was pressed since.
    } while (pendingChange.value !== sent);
  } finally {
    pendingChanges.delete(key);
    notify();
  }
  // Pressing again does no harm even if it worked. So what is told may simply name what to press.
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
 * For what can be pressed back, such as a heart or a setting. The pressed state shows at once, everywhere. One change of
 * a record is under way at a time: the next one waits for the answer, and is left out when it was pressed back meanwhile.
 * After a refusal the server's state shows again. Gives the state to show, the function that changes it, and one that
 * waits for what is under way and hands back why it failed.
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
