import { openDialogs } from "@quorvale/device/src/dialogs/index.jest";
import { SessionEndedError } from "../../graphql";
import { showErrorAlert } from ".";

test("a failure is told, unless the person was signed out meanwhile", () => {
  showErrorAlert(new SessionEndedError());
  expect(openDialogs).toEqual([]);
  const speakOfConnection = ["Network request failed", "GraphQL error: Not now"].map((message) => {
    showErrorAlert(new Error(message));
    expect(openDialogs.map(({ label }) => label)).toEqual(["Something went wrong"]);
    return JSON.stringify(openDialogs).includes("connection");
  });
  expect(speakOfConnection).toEqual([true, false]);
});

test("whoever offers to try again hears when the next failure takes the place of the question", async () => {
  const refusal = new Error("GraphQL error: Not now");
  const isRepeated = new Promise((resolve) =>
    showErrorAlert(refusal, "Not saved", undefined, [
      { onPress: () => resolve(false), style: "cancel", text: "Not Now" },
      { onPress: () => resolve(true), text: "Try Again" },
    ]),
  );
  showErrorAlert(refusal);
  expect(await isRepeated).toBe(false);
});
