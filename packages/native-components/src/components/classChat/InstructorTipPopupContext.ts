import { createContext } from "react";

type TipTime = { elapsedSeconds: number | null; isPlayingVODStream: boolean };

type InstructorTipPopupContextValue = TipTime & {
  isOpen: boolean;
  onClose: () => void;
  onOpen: (time: TipTime) => void;
};

const doNothing = () => {};

/**
 * Another app can embed the wide layout of the class's page and provide this context to show the tip form next to the page, which
 * stays open. Without a provider, the tip button of that layout does nothing.
 */
export const InstructorTipPopupContext = createContext<InstructorTipPopupContextValue>({
  elapsedSeconds: 0,
  isOpen: false,
  isPlayingVODStream: true,
  onClose: doNothing,
  onOpen: doNothing,
});
