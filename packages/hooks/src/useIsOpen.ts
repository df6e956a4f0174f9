import { useState } from "react";

type OpenActions = { setOpen: () => void; setClosed: () => void; toggle: () => void };

/**
 * Returns whether something is open, and functions that open and close it. The initial value can be null,
 * which means "undecided". `toggle` then opens it.
 */
export const useIsOpen = <Initial extends boolean | null | undefined>(
  initial: Initial,
): [isOpen: boolean | Initial, actions: OpenActions] => {
  const [isOpen, setIsOpen] = useState<boolean | Initial>(initial);
  return [
    isOpen,
    {
      setOpen: () => setIsOpen(true),
      setClosed: () => setIsOpen(false),
      toggle: () => setIsOpen((current) => !current),
    },
  ];
};
