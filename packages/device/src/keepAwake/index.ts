import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import type { KeepAwakeService } from "./types";

const logKeepAwakeError = (error: Error) =>
  console.warn(`Couldn't change whether the screen stays on: ${error.message}`);

let startCount = 0;

export const keepAwake: KeepAwakeService = {
  start: () => {
    startCount += 1;
    const tag = `quorvale-${startCount}`;
    const activation = activateKeepAwakeAsync(tag).catch(logKeepAwakeError);
    return () => {
      activation.then(() => deactivateKeepAwake(tag)).catch(logKeepAwakeError);
    };
  },
};
