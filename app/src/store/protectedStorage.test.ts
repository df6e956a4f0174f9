import { secureStorage } from "@quorvale/device";
import AsyncStorage from "@react-native-async-storage/async-storage";
import { protectedStorage } from "./protectedStorage";

const toRecord = (authToken: string | null) =>
  JSON.stringify({
    facebook: JSON.stringify({ accessToken: null }),
    user: JSON.stringify({ authToken, theme: "DARK" }),
  });

const readUser = async () => {
  const { user } = JSON.parse((await protectedStorage.getItem("root")) ?? "{}");
  return user && JSON.parse(user);
};

test("a token of an older record is still read, and protected by the next write", async () => {
  await AsyncStorage.setItem("root", toRecord("secret"));
  expect(await readUser()).toEqual({ authToken: "secret", theme: "DARK" });

  await protectedStorage.setItem("root", toRecord("secret"));
  expect(await AsyncStorage.getItem("root")).not.toContain("secret");
  expect(await readUser()).toEqual({ authToken: "secret", theme: "DARK" });
});

test("a sign-out right after a slow sign-in leaves no token", async () => {
  const { setItem } = secureStorage;
  jest.spyOn(secureStorage, "setItem").mockImplementationOnce(async (name, value) => {
    await new Promise((resolve) => setTimeout(resolve, 20));
    await setItem(name, value);
  });
  await Promise.all([
    protectedStorage.setItem("root", toRecord("other")),
    protectedStorage.setItem("root", toRecord(null)),
  ]);
  expect(await readUser()).toEqual({ authToken: null, theme: "DARK" });
  expect(await secureStorage.getItem("root.user.authToken")).toBeNull();
});

test("a backup on a new phone, without the tokens, is signed out", async () => {
  await protectedStorage.setItem("root", toRecord("secret"));
  await secureStorage.removeItem("root.user.authToken");
  expect(await readUser()).toBeUndefined();
});
