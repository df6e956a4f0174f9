import { settings } from "@quorvale/device";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import { discardUnchosenServer } from "./discardUnchosenServer";

const { actions, reducer } = reduxStore.network;

const storedNetwork = { baseUrl: "https://stored.test" };
const createNetworkState = (baseUrl: string) => reducer(undefined, actions.setBaseUrl(baseUrl));

afterEach(() => {
  settings.SHOW_ENVIRONMENT_PICKER = "";
});

test.each([
  ["removes the build's own server", reducer(undefined, { type: "start" }), "true", false],
  ["keeps a server that staff have chosen", createNetworkState("https://stored.test"), "", true],
  ["removes the build's own server that staff chose", createNetworkState(settings.API_URL), "true", false],
  ["removes the server of an older record", storedNetwork, "", false],
  ["keeps the server of an older record if staff can choose one", storedNetwork, "true", true],
])("an update %s", async (_, network, picker, isKept) => {
  settings.SHOW_ENVIRONMENT_PICKER = picker;
  const _persist = { rehydrated: true, version: -1 };
  const restored = await discardUnchosenServer({ _persist, network } as Parameters<
    typeof discardUnchosenServer
  >[0]);
  expect(restored).toEqual(isKept ? { _persist, network: { isChosen: true, ...network } } : { _persist });
});
