import { createContext } from "react";

type TipTime = { elapsedSeconds: number | null; isPlayingVODStream: boolean };

type InstructorTipPopupContextValue = TipTime & {
  isOpen: boolean;
  onClose: () => void;
  onOpen: (time: TipTime) => void;
};

const doNothing = () => {};

/** Lets the host open the tip form next to the class's page if there is enough room. The page then stays open. */
export const InstructorTipPopupContext = createContext<InstructorTipPopupContextValue>({
  elapsedSeconds: 0,
  isOpen: false,
  isPlayingVODStream: true,
  onClose: doNothing,
  onOpen: doNothing,
});
