import { useTheme } from "../../hooks/useTheme";
import { getBadgeLabel } from "../../utilities/texts";
import { THEMES, type Theme } from "../../utilities/theme";
import { ActionButton } from "../actionButton";
import type { IconName } from "../icon";

const { black, gray } = ActionButton.COLORS;

/** The current tab stands out from the button's own colour in the light theme, the others in the dark one. */
const getColor = (isCurrent: boolean, theme?: Theme) => {
  if (theme === THEMES.light) return isCurrent ? black : null;
  return isCurrent ? null : gray;
};

type InstructorTabProps = {
  icon: IconName;
  isCurrent: boolean;
  label: string;
  onPress: () => void;
  unseenCount: number;
};

export const InstructorTab = ({ icon, isCurrent, label, onPress, unseenCount }: InstructorTabProps) => {
  const theme = useTheme();
  return (
    <ActionButton
      accessibilityRole="tab"
      aria-label={getBadgeLabel(label, unseenCount)}
      aria-selected={isCurrent}
      icon={icon}
      iconColor={getColor(isCurrent, theme)}
      notificationCount={unseenCount}
      onPress={onPress}
      textColor={getColor(isCurrent, theme)}
    >
      {label}
    </ActionButton>
  );
};
