import { phone } from "@quorvale/device/src/simulator/phone";
import { renderHook, waitFor } from "@testing-library/react-native";
import { usePermissions } from ".";

const permissions = ["camera", "microphone", "photos"] as const;

test("asks once for what may still be asked for, and reads all statuses again", async () => {
  phone.answers.permissions = { microphone: "denied", photos: "blocked" };
  const { result } = await renderHook(() => usePermissions({ permissions }));
  await waitFor(() => expect(result.current[1]).toBe(true));
  await waitFor(() => expect(phone.calls.filter(({ name }) => name === "check")).toHaveLength(6));
  expect(phone.calls.filter(({ name }) => name === "request").map(({ input }) => input)).toEqual([
    "microphone",
  ]);
  expect(result.current[0]).toEqual({ camera: "granted", microphone: "denied", photos: "blocked" });
});
