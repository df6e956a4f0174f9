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
  ["the build's own", reducer(undefined, { type: "start" }), "true", false],
  ["one that staff chose", createNetworkState("https://stored.test"), "", true],
  ["the build's own, chosen again", createNetworkState(settings.API_URL), "true", false],
  ["an older record's", storedNetwork, "", false],
  ["an older record's, where staff can choose", storedNetwork, "true", true],
])("after an update, %s", async (_, network, picker, isKept) => {
  settings.SHOW_ENVIRONMENT_PICKER = picker;
  const _persist = { rehydrated: true, version: -1 };
  const restored = await discardUnchosenServer({ _persist, network } as Parameters<
    typeof discardUnchosenServer
  >[0]);
  expect(restored).toEqual(isKept ? { _persist, network: { isChosen: true, ...network } } : { _persist });
});
