/*
 * Renders one instructor tab as an `ActionButton`, whose icon and text share a color chosen by the
 * theme and by whether the tab is current. The unseen count goes both to the button and into the
 * accessible name.
 */
import { useTheme } from "../../hooks/useTheme";
import { getBadgeLabel } from "../../utilities/texts";
import { THEMES, type Theme } from "../../utilities/theme";
import { ActionButton } from "../actionButton";
import type { IconName } from "../icon";

const { black, gray } = ActionButton.COLORS;

/** Returns the color of a tab, or null for the button's default color. */
const getTabColor = (isCurrent: boolean, theme?: Theme) => {
  // The light theme marks the current tab in black. Any other value, including undefined, leaves
  // the current tab in the default color and grays out the others.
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
      iconColor={getTabColor(isCurrent, theme)}
      notificationCount={unseenCount}
      onPress={onPress}
      textColor={getTabColor(isCurrent, theme)}
    >
      {label}
    </ActionButton>
  );
};
