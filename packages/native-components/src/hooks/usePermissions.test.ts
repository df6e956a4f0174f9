import { phone } from "@quorvale/device/src/simulator/phone";
import { act, renderHook, waitFor } from "@testing-library/react-native";
import { AppState, type AppStateStatus } from "react-native";
import { usePermissions } from "./usePermissions";

const permissions = ["camera", "microphone", "photos"] as const;

const changeAppState = (state: AppStateStatus) =>
  act(async () => {
    for (const [type, listener] of jest.mocked(AppState.addEventListener).mock.calls) {
      if (type === "change") listener(state);
    }
  });

test("prompts once for permissions that can still be granted, and checks all statuses again in the foreground", async () => {
  phone.state.permissions = { microphone: "denied", photos: "blocked" };
  const { result } = await renderHook(() => usePermissions({ permissions }));
  await waitFor(() => expect(result.current[1]).toBe(true));
  await waitFor(() => expect(phone.calls.filter(({ name }) => name === "check")).toHaveLength(6));
  expect(result.current[0]).toEqual({ camera: "granted", microphone: "denied", photos: "blocked" });

  await changeAppState("background");
  phone.state.permissions = { microphone: "denied" };
  await changeAppState("active");
  await waitFor(() => expect(result.current[0].photos).toBe("granted"));
  expect(phone.calls.filter(({ name }) => name === "request").map(({ input }) => input)).toEqual([
    "microphone",
  ]);
});
