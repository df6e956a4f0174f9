import { activateKeepAwakeAsync, deactivateKeepAwake } from "expo-keep-awake";
import type { KeepAwakeService } from "./types";

const warn = (error: Error) => console.warn(`The screen may go dark: ${error.message}`);

let started = 0;

export const keepAwake: KeepAwakeService = {
  start: () => {
    started += 1;
    const tag = `quorvale-${started}`;
    const activation = activateKeepAwakeAsync(tag).catch(warn);
    return () => {
      activation.then(() => deactivateKeepAwake(tag)).catch(warn);
    };
  },
};
