/*
 * Checks that a lost request can be read after a restart, expires, and survives a full storage.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { createUnconfirmedRequest } from "./unconfirmedRequest";

const lose = async () => ({ error: new Error("Network request failed") });

test("what was sent before the app was closed is known until nobody asks for it any more", async () => {
  const sentAgo = (time: number) => JSON.stringify({ amount: 5, time: Date.now() - time });
  // Written straight to the storage, as an earlier run of the app would have left them. Requests
  // expire after 3,600,000 ms, so only the first is too old.
  await AsyncStorage.multiSet([
    ["@Lost:old", sentAgo(3_700_000)],
    ["@Lost:recent", sentAgo(3_500_000)],
    ["theme", "{}"],
  ]);
  expect(await createUnconfirmedRequest("recent").read()).toMatchObject({ amount: 5, isUnderWay: false });
  await createUnconfirmedRequest("new").send({}, lose);
  expect(await AsyncStorage.getAllKeys()).toEqual(["@Lost:recent", "theme", "@Lost:new"]);
});

test("when the phone's storage is full, the memory lasts as long as the app", async () => {
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error("database or disk is full"));
  await createUnconfirmedRequest("tip").send({ amount: 5 }, lose);
  // This second object finds the request through the map that both share.
  expect(await createUnconfirmedRequest("tip").read()).toMatchObject({ amount: 5 });
});
