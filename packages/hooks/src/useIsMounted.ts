import { type RefObject, useEffect, useRef } from "react";

/** Returns a ref that says whether the component is still mounted. Use it after an `await`. */
export const useIsMounted = (): RefObject<boolean> => {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return isMounted;
};
