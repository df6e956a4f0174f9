import { ServerError } from "@apollo/client/errors";
import { openDialogs } from "@quorvale/device/src/dialogs/index.jest";
import { SessionEndedError } from "../../graphql";
import { showErrorAlert } from ".";

test("an error shows an alert, unless the user was signed out in the meantime", () => {
  showErrorAlert(new SessionEndedError());
  expect(openDialogs).toEqual([]);
  const mentionsConnection = [
    new Error("Network request failed"),
    new Error("GraphQL error: Not now"),
    new ServerError("Bad request", { bodyText: "", response: new Response("", { status: 400 }) }),
  ].map((error) => {
    showErrorAlert(error);
    expect(openDialogs.map(({ label }) => label)).toEqual(["Something went wrong"]);
    return JSON.stringify(openDialogs).includes("connection");
  });
  expect(mentionsConnection).toEqual([true, false, false]);
});

test("an offer to try again counts as declined if the next alert replaces it", async () => {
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
