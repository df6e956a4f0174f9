type Message = { readonly createdTime: number | null };

/** In seconds. */
const MAX_GAP_WITHOUT_DATE = 300;

/** Whether the conversation had paused before the message. The oldest one always has its date. */
export const getShouldShowDate = ({
  createdTime,
  index,
  messages,
}: {
  createdTime: number | null;
  index: number;
  /** The newest first. */
  messages: readonly Message[];
}): boolean => {
  const older = messages[index + 1];
  if (!older) return true;
  return (
    createdTime !== null &&
    older.createdTime !== null &&
    createdTime - older.createdTime > MAX_GAP_WITHOUT_DATE
  );
};
