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
type Window = ReturnType<typeof createProtectedStorage>;

const TOKEN = "root.user.authToken";
const guest = { authToken: null };
const ada = { authToken: "ada's", authorizedUserId: 1 };
const ben = { authToken: "ben's", authorizedUserId: 2 };

const toRecord = (user: User) =>
  JSON.stringify({ facebook: JSON.stringify({ accessToken: null }), user: JSON.stringify(user) });

/** The app in one window, or the next start of it; the record that it finds. */
const open = async () => {
  const window = createProtectedStorage();
  const { user } = JSON.parse((await window.getItem("root")) ?? "{}");
  return { found: user && JSON.parse(user), window };
};
const write = (window: Window, user: User) => window.setItem("root", toRecord(user));

beforeEach(async () => {
  await AsyncStorage.clear();
  await secureStorage.removeItem(TOKEN);
});

test("a token of an older version is still read, and protected by the next write", async () => {
  const record = { authToken: "secret", theme: "DARK" };
  await AsyncStorage.setItem("root", toRecord(record));
  const { found, window } = await open();
  expect(found).toEqual(record);
  await write(window, record);
  expect(await AsyncStorage.getItem("root")).not.toContain("secret");
  expect((await open()).found).toEqual(record);

  // The version after that one protected the token, but not yet with its owner.
  await secureStorage.setItem(TOKEN, "secret");
  expect((await open()).found).toEqual(record);
});

test("a sign-out right after a slow sign-in leaves no token", async () => {
  const { window } = await open();
  const { setItem } = secureStorage;
  jest.spyOn(secureStorage, "setItem").mockImplementationOnce(async (name, value) => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    await setItem(name, value);
  });
  await Promise.all([write(window, ada), write(window, guest)]);
  expect((await open()).found).toEqual(guest);
  expect(await secureStorage.getItem(TOKEN)).toBeNull();
});

test("a backup on a new phone, without the tokens, is signed out", async () => {
  await write((await open()).window, ada);
  await secureStorage.removeItem(TOKEN);
  expect((await open()).found).toBeUndefined();
});

test.each([
  ["record", AsyncStorage],
  ["token", secureStorage],
])(
  "a %s that can't be read for once is there at the next start, unless somebody signs in",
  async (_, storage) => {
    await write((await open()).window, ada);
    const failToRead = async () => {
      jest.spyOn(storage, "getItem").mockRejectedValueOnce(new Error("busy"));
      const window = createProtectedStorage();
      await expect(window.getItem("root")).rejects.toThrow("busy");
      await write(window, guest);
      return window;
    };
    await failToRead();
    expect((await open()).found).toEqual(ada);

    const window = await failToRead();
    await write(window, ben);
    await write(window, guest);
    expect((await open()).found).toEqual(guest);
  },
);

test("of two windows the last to sign in or out counts, whatever the other one writes", async () => {
  const { window: first } = await open();
  const { window: second } = await open();
  await write(second, ada);
  await write(first, { ...guest, theme: "DARK" });
  expect((await open()).found).toEqual(ada);

  await write(first, ben);
  await write(second, { ...ada, theme: "DARK" });
  await write(second, guest);
  expect((await open()).found).toEqual(ben);

  await write(second, ada);
  expect((await open()).found).toEqual(ada);
  await write(second, guest);
  await write(first, { ...ben, theme: "DARK" });
  expect((await open()).found).toEqual(guest);

  await write(first, { ...guest, theme: "DARK" });
  expect((await open()).found).toEqual({ ...guest, theme: "DARK" });
});

test("a session that the server has ended takes no newer one with it, a sign-out by hand does", async () => {
  await write((await open()).window, ada);
  const [{ window: first }, { window: second }] = [await open(), await open()];
  const refused = { ...guest, keptChoices: {} };
  const again = { ...ada, authToken: "ada's next" };
  await write(first, refused);
  await write(first, again);
  await write(second, refused);
  await write(second, { ...refused, theme: "DARK" });
  expect((await open()).found).toEqual(again);
  await write(second, guest);
  expect((await open()).found).toEqual(guest);
});

test("two windows of one person keep each other's choices", async () => {
  await write((await open()).window, ada);
  const [{ window: first }, { window: second }] = [await open(), await open()];
  await write(first, { ...ada, theme: "DARK" });
  await write(second, { ...ada, calendarId: "home" });
  expect((await open()).found).toEqual({ ...ada, calendarId: "home", theme: "DARK" });
  await write(first, ada);
  expect((await open()).found).toEqual({ ...ada, calendarId: "home" });
});

test("a record never takes another person's token", async () => {
  await write((await open()).window, ada);
  const record = await AsyncStorage.getItem("root");
  await write((await open()).window, ben);
  await AsyncStorage.setItem("root", record ?? "");
  expect((await open()).found).toBeUndefined();
});
