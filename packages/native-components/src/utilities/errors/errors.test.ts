import { openDialogs } from "@quorvale/device/src/dialogs/index.jest";
import { SessionEndedError } from "../../graphql";
import { showErrorAlert } from ".";

test("a failure is told, unless the person was signed out meanwhile", () => {
  showErrorAlert(new SessionEndedError());
  expect(openDialogs).toEqual([]);
  const mentionsConnection = ["Network request failed", "GraphQL error: Not now"].map((message) => {
    showErrorAlert(new Error(message));
    expect(openDialogs.map(({ label }) => label)).toEqual(["Something went wrong"]);
    return JSON.stringify(openDialogs).includes("connection");
  });
  expect(mentionsConnection).toEqual([true, false]);
});

test("whoever offers to try again hears when the next failure takes the place of the question", async () => {
  const rejection = new Error("GraphQL error: Not now");
  const shouldRetry = new Promise((resolve) =>
    showErrorAlert(rejection, "Not saved", undefined, [
      { onPress: () => resolve(false), style: "cancel", text: "Not Now" },
      { onPress: () => resolve(true), text: "Try Again" },
    ]),
  );
  showErrorAlert(rejection);
  expect(await shouldRetry).toBe(false);
});
