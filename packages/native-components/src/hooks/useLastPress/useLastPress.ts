import type { ApolloClient, ErrorLike } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useSyncExternalStore } from "react";

type Options<Value> = {
  /** Names what is changed of which record, alike wherever it is shown: `Gym2:7.isFavorite`. */
  key: string;
  /** What the server has. Absent until that is known. */
  value?: Value | null;
  send: (value: Value) => Promise<{ error?: ErrorLike }>;
  /** Hears once whether the server took what was pressed last. */
  onSettled?: (value: Value, error?: ErrorLike) => void;
};

/** What was pressed last, by key, as long as the server hasn't taken it. Each person has a client of their own. */
const pressed = new WeakMap<ApolloClient, Map<string, unknown>>();
const followers = new Set<() => void>();

/** Lists draw a changed record a little after the answer. The old state would show in between. */
const TIME_TO_DRAW = 100;

const follow = (onChange: () => void) => {
  followers.add(onChange);
  return () => followers.delete(onChange);
};

const getPressed = (client: ApolloClient) => {
  const known = pressed.get(client) ?? new Map<string, unknown>();
  pressed.set(client, known);
  return known;
};

const change = async <Value>(
  client: ApolloClient,
  { key, onSettled, send }: Options<Value>,
  value: Value,
): Promise<void> => {
  const wishes = getPressed(client);
  const isUnderWay = wishes.has(key);
  const tell = () => {
    for (const onChange of followers) onChange();
  };
  wishes.set(key, value);
  tell();
  if (isUnderWay) return;

  let sent = value;
  let error: ErrorLike | undefined;
  try {
    do {
      sent = wishes.get(key) as Value;
      ({ error } = await send(sent));
      if (!error) await new Promise((resolve) => setTimeout(resolve, TIME_TO_DRAW));
      // After a failure too: when only the answer was lost, the server has to hear of what was pressed since.
    } while (wishes.get(key) !== sent);
  } finally {
    wishes.delete(key);
    tell();
  }
  onSettled?.(sent, error);
};

/**
 * For what can be pressed back, such as a heart or a setting. The pressed state shows at once, everywhere. One change of
 * a record is under way at a time: the next one waits for the answer, and is left out when it was pressed back meanwhile.
 * After a refusal the server's state shows again. Gives the state to show and the function that changes it.
 */
export const useLastPress = <Value extends string | number | boolean>(options: Options<Value>) => {
  const client = useApolloClient();
  const wish = useSyncExternalStore(follow, () => pressed.get(client)?.get(options.key) as Value | undefined);
  const press = (value: Value): void => void change(client, options, value);
  return [wish ?? options.value, press] as const;
};
