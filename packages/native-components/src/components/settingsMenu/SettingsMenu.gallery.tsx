import { withTheme } from "../../hooks/withTheme";
import { SettingsItem } from "./SettingsItem";

const Item = withTheme(SettingsItem);
const onPress = () => {};

/** It is made for the whole width of a screen. */
export const isFullWidth = true;

export const states = {
  "a row that leads on": <Item item={{ onPress, showArrow: true, title: "Find Friends" }} />,
  "a link, an error": (
    <>
      <Item item={{ isLink: true, onPress, showArrow: true, title: "Switch to Instructor Mode" }} />
      <Item item={{ isError: true, onPress, title: "Sign Out" }} />
    </>
  ),
  "with a value": <Item item={{ onPress, title: "Version", value: "4.19.1" }} />,
  loading: <Item item={{ isLoading: true, onPress, showArrow: true, title: "Check for Updates" }} />,
};
