import { secureStorage } from "@quorvale/device";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { createProtectedStorage } from "./protectedStorage";

type User = {
  authToken: string | null;
  authorizedUserId?: number | null;
  calendarId?: string;
  keptChoices?: object;
  theme?: string;
};
type ProtectedStorage = ReturnType<typeof createProtectedStorage>;

const TOKEN_KEY = "root.user.authToken";
const guest = { authToken: null };
const ada = { authToken: "ada's", authorizedUserId: 1 };
const ben = { authToken: "ben's", authorizedUserId: 2 };

const toRecord = (user: User) =>
  JSON.stringify({ facebook: JSON.stringify({ accessToken: null }), user: JSON.stringify(user) });

/** Simulates a start of the app, for example in a new window. Returns the user that the app restores. */
const openApp = async () => {
  const protectedStorage = createProtectedStorage();
  const { user } = JSON.parse((await protectedStorage.getItem("root")) ?? "{}");
  return { storedUser: user && JSON.parse(user), protectedStorage };
};
const writeUser = (protectedStorage: ProtectedStorage, user: User) =>
  protectedStorage.setItem("root", toRecord(user));

beforeEach(async () => {
  await AsyncStorage.clear();
  await secureStorage.removeItem(TOKEN_KEY);
});

test("a token that an older version has stored can be read, and is protected by the next write", async () => {
  const record = { authToken: "secret", theme: "DARK" };
  await AsyncStorage.setItem("root", toRecord(record));
  const { storedUser, protectedStorage } = await openApp();
  expect(storedUser).toEqual(record);
  await writeUser(protectedStorage, record);
  expect(await AsyncStorage.getItem("root")).not.toContain("secret");
  expect((await openApp()).storedUser).toEqual(record);

  // An older version already kept the token in secure storage, but without its owner.
  await secureStorage.setItem(TOKEN_KEY, "secret");
  expect((await openApp()).storedUser).toEqual(record);
});

test("no token remains if a sign-out follows a slow sign-in", async () => {
  const { protectedStorage } = await openApp();
  const { setItem } = secureStorage;
  jest.spyOn(secureStorage, "setItem").mockImplementationOnce(async (name, value) => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    await setItem(name, value);
  });
  await Promise.all([writeUser(protectedStorage, ada), writeUser(protectedStorage, guest)]);
  expect((await openApp()).storedUser).toEqual(guest);
  expect(await secureStorage.getItem(TOKEN_KEY)).toBeNull();
});

test("a backup on a new phone doesn't contain the token, so the user is signed out", async () => {
  await writeUser((await openApp()).protectedStorage, ada);
  await secureStorage.removeItem(TOKEN_KEY);
  expect((await openApp()).storedUser).toBeUndefined();
});

test.each([
  ["record", AsyncStorage],
  ["token", secureStorage],
])(
  "a %s that can't be read once is still there at the next start, unless someone signs in",
  async (_, storage) => {
    await writeUser((await openApp()).protectedStorage, ada);
    const startWithFailedRead = async () => {
      jest.spyOn(storage, "getItem").mockRejectedValueOnce(new Error("busy"));
      const protectedStorage = createProtectedStorage();
      await expect(protectedStorage.getItem("root")).rejects.toThrow("busy");
      await writeUser(protectedStorage, guest);
      return protectedStorage;
    };
    await startWithFailedRead();
    expect((await openApp()).storedUser).toEqual(ada);

    const protectedStorage = await startWithFailedRead();
    await writeUser(protectedStorage, ben);
    await writeUser(protectedStorage, guest);
    expect((await openApp()).storedUser).toEqual(guest);
  },
);

test("the last sign-in or sign-out in either window counts, whatever the other window writes", async () => {
  const { protectedStorage: first } = await openApp();
  const { protectedStorage: second } = await openApp();
  await writeUser(second, ada);
  await writeUser(first, { ...guest, theme: "DARK" });
  expect((await openApp()).storedUser).toEqual(ada);

  await writeUser(first, ben);
  await writeUser(second, { ...ada, theme: "DARK" });
  await writeUser(second, guest);
  expect((await openApp()).storedUser).toEqual(ben);

  await writeUser(second, ada);
  expect((await openApp()).storedUser).toEqual(ada);
  await writeUser(second, guest);
  await writeUser(first, { ...ben, theme: "DARK" });
  expect((await openApp()).storedUser).toEqual(guest);

  await writeUser(first, { ...guest, theme: "DARK" });
  expect((await openApp()).storedUser).toEqual({ ...guest, theme: "DARK" });
});

test("an expired session doesn't end a newer one in another window, but a sign-out by the user does", async () => {
  await writeUser((await openApp()).protectedStorage, ada);
  const [{ protectedStorage: first }, { protectedStorage: second }] = [await openApp(), await openApp()];
  const expired = { ...guest, keptChoices: {} };
  const newSession = { ...ada, authToken: "ada's next" };
  await writeUser(first, expired);
  await writeUser(first, newSession);
  await writeUser(second, expired);
  await writeUser(second, { ...expired, theme: "DARK" });
  expect((await openApp()).storedUser).toEqual(newSession);
  await writeUser(second, guest);
  expect((await openApp()).storedUser).toEqual(guest);
});

test("two windows of the same user keep each other's settings", async () => {
  await writeUser((await openApp()).protectedStorage, ada);
  const [{ protectedStorage: first }, { protectedStorage: second }] = [await openApp(), await openApp()];
  await writeUser(first, { ...ada, theme: "DARK" });
  await writeUser(second, { ...ada, calendarId: "home" });
  expect((await openApp()).storedUser).toEqual({ ...ada, calendarId: "home", theme: "DARK" });
  await writeUser(first, ada);
  expect((await openApp()).storedUser).toEqual({ ...ada, calendarId: "home" });
});

test("a record is never restored with another user's token", async () => {
  await writeUser((await openApp()).protectedStorage, ada);
  const record = await AsyncStorage.getItem("root");
  await writeUser((await openApp()).protectedStorage, ben);
  await AsyncStorage.setItem("root", record ?? "");
  expect((await openApp()).storedUser).toBeUndefined();
});
