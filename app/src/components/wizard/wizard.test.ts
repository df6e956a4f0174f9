/*
 * Tests two rules of the wizard: which server messages users may read, and that a response is
 * dropped once its step has unmounted.
 */
import { act, renderHook } from "@testing-library/react-native";
import { RestError } from "../../restClient";
import { getRejectionText } from "./getRejectionText";
import { useActionWhileMounted } from "./useActionWhileMounted";

/**
 * Contains the allowed phrase, so with status 404 only the check for a leading < can reject it.
 */
const htmlPage = "<html>Please create an account</html>";

test.each([
  [400, "Please create an account.", "Please create an account."],
  [400, "Bad row 5", undefined],
  [404, htmlPage, undefined],
  [500, "Error: create an account failed", undefined],
])("with status %s, the response %j shows the user %j", (status, body, text) => {
  expect(getRejectionText(new RestError("Rejected", { body, status }), ["create an account"])).toBe(text);
});

test("a late response has no effect once the user has left the step", async () => {
  const applyResult = jest.fn();
  const submitStep = async (isUnmounted: boolean) => {
    // Replaced when the action starts, so the test decides when the response arrives.
    let respond = () => {};
    const action = () =>
      new Promise<() => void>((resolve) => {
        respond = () => resolve(applyResult);
      });
    const { result, unmount } = await renderHook(() => useActionWhileMounted(action));
    let pendingAction = Promise.resolve();
    // Starts the action but doesn't await it: it can't finish before respond is called, so waiting
    // here would never end.
    await act(async () => {
      pendingAction = result.current[0]();
    });
    if (isUnmounted) await unmount();
    await act(async () => {
      respond();
      await pendingAction;
    });
  };
  await submitStep(true);
  expect(applyResult).not.toHaveBeenCalled();
  // The counterpart with a mounted step proves that the response does arrive, so the check above
  // can't pass merely because nothing ever happens. The mock counts both runs.
  await submitStep(false);
  expect(applyResult).toHaveBeenCalledTimes(1);
});
