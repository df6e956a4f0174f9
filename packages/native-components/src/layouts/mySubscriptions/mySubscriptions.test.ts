import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { flushPromises } from "../../testing";
import { generateHandlePressCancel } from "./MySubscriptions.utils";

test.each([
  ["a trial", { status: "trialing" }, "Cancel Trial", true],
  ["a paid plan", { status: "active" }, "Cancel Subscription", false],
  ["a group plan", {}, "Cancel Subscription", false],
])("%s ends when the prompt says it will", async (_, plan, button, cancelImmediately) => {
  const onCancel = jest.fn();
  generateHandlePressCancel({ ...plan, isCancelling: false, onCancel, planName: "Venues" })();
  expect(/immediately/i.test(JSON.stringify(openDialogs.at(-1)))).toBe(cancelImmediately);
  pressDialogButton(button);
  await flushPromises();
  expect(onCancel).toHaveBeenCalledWith({ cancelImmediately });
});
