/*
 * Checks how long an unconfirmed request is remembered, in the phone's storage and in memory.
 */
import AsyncStorage from "@react-native-async-storage/async-storage";
import { createUnconfirmedRequestStore } from "./unconfirmedRequestStore";

const sendWithoutResponse = async () => ({ error: new Error("Network request failed") });

test("an unconfirmed request survives a restart of the app until it expires", async () => {
  const createStoredRequest = (time: number) => JSON.stringify({ amount: 5, time: Date.now() - time });
  // These entries bypass the map in memory, as after a restart. The limit of 3,600,000 ms lies
  // between the two ages.
  await AsyncStorage.multiSet([
    ["@Lost:old", createStoredRequest(3_700_000)],
    ["@Lost:recent", createStoredRequest(3_500_000)],
    ["theme", "{}"],
  ]);
  expect(await createUnconfirmedRequestStore("recent").read()).toMatchObject({ amount: 5, isPending: false });
  // The first `send` also runs the cleanup, which removes the expired entry but leaves "theme",
  // because it lacks the prefix.
  await createUnconfirmedRequestStore("new").send({}, sendWithoutResponse);
  expect(await AsyncStorage.getAllKeys()).toEqual(["@Lost:recent", "theme", "@Lost:new"]);
});

test("an unconfirmed request stays in memory if the phone's storage is full", async () => {
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error("database or disk is full"));
  await createUnconfirmedRequestStore("tip").send({ amount: 5 }, sendWithoutResponse);
  expect(await createUnconfirmedRequestStore("tip").read()).toMatchObject({ amount: 5 });
});
