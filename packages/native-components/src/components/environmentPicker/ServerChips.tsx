/*
 * Renders a chip for each development server. The server's URL serves as the chip's id, which ties
 * the selection to `baseUrl`.
 */
import { DEV_BASE_URLS } from "../../constants";
import { ChoiceChips } from "../choiceChips";

type ServerChipsProps = { baseUrl: string; onSwitch: (baseUrl: string) => void };

/**
 * Raises just the first letter, so "local server" would become "Local server". The one label that
 * needs more capitals is handled separately.
 */
const capitalize = (label: string) =>
  label === "back to default" ? "Back to Default" : label.replace(/^./, (letter) => letter.toUpperCase());

export const ServerChips = ({ baseUrl, onSwitch }: ServerChipsProps) => (
  <ChoiceChips
    choices={DEV_BASE_URLS.map(({ label, url }) => ({
      id: url,
      isSelected: url === baseUrl,
      label: capitalize(label),
    }))}
    onChange={onSwitch}
  />
);
