import type { ApolloClient, ErrorLike } from "@apollo/client";
import { useApolloClient } from "@apollo/client/react";
import { useSyncExternalStore } from "react";
import { AnswerLost, SessionEnded } from "../../graphql";

type Options<Value> = {
  /** Names what is changed of which record, alike wherever it is shown: `Gym2:7.isFavorite`. */
  key: string;
  /** What the server has. Absent until that is known. */
  value?: Value | null;
  send: (value: Value) => Promise<{ error?: ErrorLike }>;
  /** Hears once whether the server took what was pressed last. */
  onSettled?: (value: Value, error?: ErrorLike) => void;
};

type Wish = { outcome?: Promise<ErrorLike | undefined>; value: unknown };

/** What was pressed last, by key, as long as the server hasn't taken it. Each person has a client of their own. */
const pressed = new WeakMap<ApolloClient, Map<string, Wish>>();
const followers = new Set<() => void>();

/** Lists draw a changed record a little after the answer. The old state would show in between. */
const TIME_TO_DRAW = 100;

const follow = (onChange: () => void) => {
  followers.add(onChange);
  return () => followers.delete(onChange);
};

const tell = () => {
  for (const onChange of followers) onChange();
};

const getPressed = (client: ApolloClient) => {
  const known = pressed.get(client) ?? new Map<string, Wish>();
  pressed.set(client, known);
  return known;
};

const sendWish = async <Value>(
  wishes: Map<string, Wish>,
  wish: Wish,
  { key, onSettled, send }: Options<Value>,
): Promise<ErrorLike | undefined> => {
  let sent: Value;
  let error: ErrorLike | undefined;
  try {
    do {
      sent = wish.value as Value;
      ({ error } = await send(sent));
      // What was pressed since would be sent in the next person's name.
      if (error instanceof SessionEnded) return error;
      if (!error) await new Promise((resolve) => setTimeout(resolve, TIME_TO_DRAW));
      // After a failure too: when only the answer was lost, the server has to hear of what was pressed since.
    } while (wish.value !== sent);
  } finally {
    wishes.delete(key);
    tell();
  }
  // Pressing again does no harm even if it worked. So what is told may simply name what to press.
  if (error instanceof AnswerLost) error = new TypeError("Network request failed");
  onSettled?.(sent, error);
  return error;
};

const change = <Value>(client: ApolloClient, options: Options<Value>, value: Value): void => {
  const wishes = getPressed(client);
  const wish: Wish = wishes.get(options.key) ?? { value };
  wish.value = value;
  wishes.set(options.key, wish);
  tell();
  wish.outcome ??= sendWish(wishes, wish, options);
};

/**
 * For what can be pressed back, such as a heart or a setting. The pressed state shows at once, everywhere. One change of
 * a record is under way at a time: the next one waits for the answer, and is left out when it was pressed back meanwhile.
 * After a refusal the server's state shows again. Gives the state to show, the function that changes it, and one that
 * waits for what is under way and hands back why it failed.
 */
export const useLastPress = <Value extends string | number | boolean | readonly number[]>(
  options: Options<Value>,
) => {
  const client = useApolloClient();
  const getWish = () => pressed.get(client)?.get(options.key);
  const wish = useSyncExternalStore(follow, () => getWish()?.value as Value | undefined);
  const press = (value: Value): void => change(client, options, value);
  const waitForAnswer = async () => getWish()?.outcome;
  return [wish ?? options.value, press, waitForAnswer] as const;
};
