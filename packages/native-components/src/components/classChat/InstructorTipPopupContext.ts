import { createContext } from "react";

type TipTime = { elapsedSeconds: number | null; isPlayingVODStream: boolean };

type InstructorTipPopupContextValue = TipTime & {
  isOpen: boolean;
  onClose: () => void;
  onOpen: (time: TipTime) => void;
};

const doNothing = () => {};

/** Where there is room, a tip is given beside the class's page, which goes on. */
export const InstructorTipPopupContext = createContext<InstructorTipPopupContextValue>({
  elapsedSeconds: 0,
  isOpen: false,
  isPlayingVODStream: true,
  onClose: doNothing,
  onOpen: doNothing,
});
