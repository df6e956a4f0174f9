/*
 * Shows the server chips with the choice in local state, so that a press moves the selection
 * without switching servers.
 */
import { useState } from "react";
import { DEV_BASE_URLS } from "../../constants";
import { ServerChips } from "./ServerChips";

const SelectableServers = () => {
  const [baseUrl, setBaseUrl] = useState(DEV_BASE_URLS[0]?.url ?? "");
  return <ServerChips baseUrl={baseUrl} onSwitch={setBaseUrl} />;
};

export const states = { "press them": <SelectableServers /> };
