import dayjs from "dayjs";
import { useState } from "react";
import type { ProfileUser } from "./UserProfile.operations";

type State = { access?: string; startTime?: number };

/**
 * When the friendship or the member's privacy changed last, in Unix seconds: since then there is something else to see.
 * Absent while both are as they were when the page opened.
 */
export const useAccessTime = (user: ProfileUser | undefined): number | undefined => {
  const access = user && `${user.isFriend} ${user.isPrivate}`;
  const [last, setLast] = useState<State>({ access });
  if (access !== undefined && access !== last.access) {
    const isFirst = last.access === undefined;
    setLast({ access, startTime: isFirst ? undefined : Math.max((last.startTime ?? 0) + 1, dayjs().unix()) });
  }
  return last.startTime;
};
