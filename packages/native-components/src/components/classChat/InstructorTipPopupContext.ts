import { createContext } from "react";

type TipTime = { elapsedSeconds: number | null; isPlayingVODStream: boolean };

type InstructorTipPopupContextValue = TipTime & {
  isOpen: boolean;
  onClose: () => void;
  onOpen: (time: TipTime) => void;
};

const doNothing = () => {};

/**
 * Context for other apps that show the tip form next to the class's page. Without a provider, the tip button
 * in the page's wide layout does nothing.
 */
export const InstructorTipPopupContext = createContext<InstructorTipPopupContextValue>({
  elapsedSeconds: 0,
  isOpen: false,
  isPlayingVODStream: true,
  onClose: doNothing,
  onOpen: doNothing,
});
