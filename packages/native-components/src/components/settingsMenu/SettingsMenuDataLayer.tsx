import { useEffect, useState } from "react";
import { useDispatch } from "react-redux";
import { reduxStore } from "../../reduxStore";
import type { Navigation } from "../../utilities/navigation";
import { SettingsMenu, type SettingsMenuProps } from "./SettingsMenu";
import { getSharedSections, type SettingsRow, type SettingsSection } from "./SettingsMenu.utils";

type SettingsMenuDataLayerProps = SettingsMenuProps & {
  /** The sections that only this menu has. They come before the sections that all menus share. */
  sections: readonly SettingsSection[];
  /** Additional rows for the sections that all menus share. */
  aboutRows?: readonly SettingsRow[];
  settingsRows?: readonly SettingsRow[];
  /**
   * Whether more rows may still appear. They would move the other rows, so the menu shows no rows until then,
   * but only for up to `MAX_WAIT_MS`.
   */
  isLoading?: boolean;
  navigation: Navigation;
  version: string;
};

const MAX_WAIT_MS = 1000;

/** The settings menu of members and instructors: the user's profile card, followed by the rows. */
export const SettingsMenuDataLayer = ({
  aboutRows,
  isLoading = false,
  navigation,
  sections,
  settingsRows,
  version,
  ...props
}: SettingsMenuDataLayerProps) => {
  const dispatch = useDispatch();
  const [isCheckingForUpdate, setIsCheckingForUpdate] = useState(false);
  const [isWaiting, setIsWaiting] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsWaiting(false), MAX_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  const sharedSections = getSharedSections({
    aboutRows,
    isCheckingForUpdate,
    logout: () => dispatch(reduxStore.logout.actions.logout()),
    navigation,
    setIsCheckingForUpdate,
    settingsRows,
    version,
  });
  return (
    <SettingsMenu {...props} sections={isLoading && isWaiting ? [] : [...sections, ...sharedSections]} />
  );
};
