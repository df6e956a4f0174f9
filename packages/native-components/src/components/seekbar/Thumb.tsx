import { View } from "react-native";
import { useThemeStyles } from "../../hooks/useTheme";
import { stylesheets, THUMB_SIZE } from "./Seekbar.styles";
import { getStepDirection, SLIDER_PROPS } from "./slider";

export type ThumbProps = {
  label: string;
  /** Moves the thumb to the next or previous value. Called for keyboards and screen readers. */
  onStep: (step: 1 | -1) => void;
  /** The index of the selected value. */
  stop: number;
  /** The selected value, as screen readers announce it. */
  text: string;
};

export const Thumb = ({
  label,
  center,
  onStep,
  stop,
  stops,
  text,
}: ThumbProps & { center: number; stops: number }) => {
  const themed = useThemeStyles(stylesheets);
  const handleStepAction = (name: string) => {
    const step = getStepDirection(name);
    if (step) onStep(step);
  };
  return (
    <View
      {...SLIDER_PROPS}
      aria-label={label}
      aria-valuemax={stops - 1}
      aria-valuemin={0}
      aria-valuenow={stop}
      aria-valuetext={text}
      onAccessibilityAction={({ nativeEvent }) => handleStepAction(nativeEvent.actionName)}
      onKeyDown={({ nativeEvent }) => handleStepAction(nativeEvent.key)}
      style={themed(["thumb", "untouched"], { left: center - THUMB_SIZE / 2 })}
    />
  );
};
