import { settings } from "@quorvale/device";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import { keepOnlyChosenServer } from "./keepOnlyChosenServer";

const { actions, reducer } = reduxStore.network;

const stored = { baseUrl: "https://stored.test" };
const choose = (baseUrl: string) => reducer(undefined, actions.setBaseUrl(baseUrl));

afterEach(() => {
  settings.SHOW_ENVIRONMENT_PICKER = "";
});

test.each([
  ["the build's own", reducer(undefined, { type: "start" }), "true", false],
  ["one that staff chose", choose("https://stored.test"), "", true],
  ["the build's own, chosen again", choose(settings.API_URL), "true", false],
  ["an older record's", stored, "", false],
  ["an older record's, where staff can choose", stored, "true", true],
])("after an update, %s", async (_, network, picker, isKept) => {
  settings.SHOW_ENVIRONMENT_PICKER = picker;
  const _persist = { rehydrated: true, version: -1 };
  const restored = await keepOnlyChosenServer({ _persist, network } as Parameters<
    typeof keepOnlyChosenServer
  >[0]);
  expect(restored).toEqual(isKept ? { _persist, network: { isChosen: true, ...network } } : { _persist });
});
