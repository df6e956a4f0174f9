import { useState } from "react";

type OpenActions = { setOpen: () => void; setClosed: () => void; toggle: () => void };

/** Whether something is open. It may start undecided (null), which toggles to open. */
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
