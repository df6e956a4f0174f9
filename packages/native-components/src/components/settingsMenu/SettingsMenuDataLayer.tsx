import { useEffect, useState } from "react";
import { useDispatch } from "react-redux";
import { reduxStore } from "../../reduxStore";
import type { Navigation } from "../../utilities/navigation";
import { SettingsMenu, type SettingsMenuProps } from "./SettingsMenu";
import { getAppSections, type SettingsRow, type SettingsSection } from "./SettingsMenu.utils";

type SettingsMenuDataLayerProps = SettingsMenuProps & {
  /** The menu's own sections, which come first. */
  sections: readonly SettingsSection[];
  /** Its own rows in the sections that every menu has. */
  aboutRows?: readonly SettingsRow[];
  settingsRows?: readonly SettingsRow[];
  /** Some rows may still come. They would move the others under a finger, so that the list waits for them, but not long. */
  isLoading?: boolean;
  navigation: Navigation;
  version: string;
};

const MAX_WAIT = 1000;

/** The settings, of members and of instructors alike: whose they are, and rows that lead on. */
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
    const timer = setTimeout(() => setIsWaiting(false), MAX_WAIT);
    return () => clearTimeout(timer);
  }, []);
  const appSections = getAppSections({
    aboutRows,
    isCheckingForUpdate,
    logout: () => dispatch(reduxStore.logout.actions.logout()),
    navigation,
    setIsCheckingForUpdate,
    settingsRows,
    version,
  });
  return <SettingsMenu {...props} sections={isLoading && isWaiting ? [] : [...sections, ...appSections]} />;
};
