import dayjs from "dayjs";
import { useSyncExternalStore } from "react";

const getToday = (): number => dayjs().startOf("day").unix();

const waitForMidnight = (onChange: () => void) => {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    timer = setTimeout(() => {
      onChange();
      wait();
    }, dayjs().endOf("day").diff() + 1);
  };
  wait();
  return () => clearTimeout(timer);
};

/** The start of the current day in Unix seconds. What is drawn with it changes by itself at midnight. */
export const useToday = (): number => useSyncExternalStore(waitForMidnight, getToday);
