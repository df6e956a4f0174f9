import { createContext } from "react";

type TipTime = { elapsedSeconds: number | null; isPlayingVODStream: boolean };

type InstructorTipPopupContextValue = TipTime & {
  isOpen: boolean;
  onClose: () => void;
  onOpen: (time: TipTime) => void;
};

const doNothing = () => {};

/**
 * Lets another app that embeds the wide layout of the class's page show the tip form next to it, so that the page stays open. By
 * default, nothing happens.
 */
export const InstructorTipPopupContext = createContext<InstructorTipPopupContextValue>({
  elapsedSeconds: 0,
  isOpen: false,
  isPlayingVODStream: true,
  onClose: doNothing,
  onOpen: doNothing,
});
