import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { phone } from "@quorvale/device/src/simulator/phone";
import { generatePromptPermissions } from "./FbConnectBtn.utils";

// Restores the simulated phone, so that permissions set here don't leak into other tests.
afterEach(() => phone.reset());

test("explains why Facebook isn't connected without the tracking permission, and connects once it is granted", async () => {
  const setFacebookToken = jest.fn();
  // The resolved object has no `error`, so the handler goes on to store the token.
  const connect = generatePromptPermissions({ linkFacebookAccount: async () => ({}), setFacebookToken });
  phone.state.facebook = "granted";
  phone.state.permissions.tracking = "blocked";
  await connect();
  expect(openDialogs.map(({ label }) => label)).toEqual(["Facebook isn’t connected"]);
  // Closes the dialog. Otherwise it would still be open when the second half expects none.
  pressDialogButton("Not Now");
  expect(setFacebookToken).not.toHaveBeenCalled();

  // Uses the same handler again, which shows that it asks for the permission on each call.
  phone.state.permissions.tracking = "granted";
  await connect();
  expect(openDialogs).toEqual([]);
  expect(setFacebookToken).toHaveBeenCalledWith("sandbox-facebook-token");
});
