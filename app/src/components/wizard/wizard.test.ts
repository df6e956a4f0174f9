import { act, renderHook } from "@testing-library/react-native";
import { RestError } from "../../restClient";
import { getRejectionText } from "./getRejectionText";
import { useStepAction } from "./useStepAction";

const page = "<html>Please create an account</html>";

test.each([
  [400, "Please create an account.", "Please create an account."],
  [400, "Bad row 5", undefined],
  [404, page, undefined],
  [500, "Error: create an account failed", undefined],
])("of an answer with status %s the person reads only what is meant for them", (status, body, text) => {
  expect(getRejectionText(new RestError("Refused", { body, status }), ["create an account"])).toBe(text);
});

test("an answer for a step that was left moves no other one", async () => {
  const conclude = jest.fn();
  const press = async (isLeft: boolean) => {
    let answer = () => {};
    const action = () =>
      new Promise<() => void>((resolve) => {
        answer = () => resolve(conclude);
      });
    const { result, unmount } = await renderHook(() => useStepAction(action));
    let sent = Promise.resolve();
    await act(async () => {
      sent = result.current[0]();
    });
    if (isLeft) await unmount();
    await act(async () => {
      answer();
      await sent;
    });
  };
  await press(true);
  expect(conclude).not.toHaveBeenCalled();
  await press(false);
  expect(conclude).toHaveBeenCalledTimes(1);
});
