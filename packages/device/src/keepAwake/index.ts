import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import type { KeepAwakeService } from "./types";

const warn = (error: Error) => console.warn(`The screen may go dark: ${error.message}`);

let startCount = 0;

export const keepAwake: KeepAwakeService = {
  start: () => {
    startCount += 1;
    const tag = `quorvale-${startCount}`;
    const activation = activateKeepAwakeAsync(tag).catch(warn);
    return () => {
      activation.then(() => deactivateKeepAwake(tag)).catch(warn);
    };
  },
};
