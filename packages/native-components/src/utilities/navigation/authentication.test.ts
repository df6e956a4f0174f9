/*
 * Checks the handler from `generateCheckAuthentication`: signed-in users go straight to the
 * callback, while guests get a dialog whose button pushes the login. `pressAsUser` runs the
 * handler with mocks, and the dialog mock shows what was asked.
 */
import { openDialogs, pressDialogButton } from "@quorvale/device/src/dialogs/index.jest";
import { flushPromises } from "../../testing";
import { generateCheckAuthentication } from ".";

const pressAsUser = async (authorizedUserId?: number | null, params?: object) => {
  const [callback, dispatch] = [jest.fn(), jest.fn()];
  const navigation = { dispatch, getState: () => undefined };
  generateCheckAuthentication({
    authorizedUserId,
    callback,
    navigation,
    route: { name: "EventProfile", params },
  })();
  await flushPromises();
  return { callback, dispatch };
};

test("an action that needs an account runs for signed-in users, even if their id is 0", async () => {
  // 0 is falsy, so this fails if the handler tests the id for truthiness instead of comparing it
  // with null.
  const { callback } = await pressAsUser(0);
  expect(callback).toHaveBeenCalledWith();
  expect(openDialogs).toEqual([]);
});

// Null and undefined both count as a guest. Missing params become "{}", so the login gets a JSON
// object either way.
test.each([
  [null, { id: 12, isAttending: true }, '{"id":12,"isAttending":true}'],
  [undefined, undefined, "{}"],
])(
  "a guest is sent to the login, which gets the route to return to",
  async (userId, params, originalParams) => {
    const { callback, dispatch } = await pressAsUser(userId, params);
    // Nothing may be dispatched until the guest confirms the dialog.
    expect(dispatch).not.toHaveBeenCalled();
    pressDialogButton("OK");
    await flushPromises();
    expect(callback).not.toHaveBeenCalled();
    expect(dispatch.mock.calls).toEqual([
      [
        expect.objectContaining({
          payload: { name: "NewLogin", params: { originalParams, originalRouteName: "EventProfile" } },
          type: "PUSH",
        }),
      ],
    ]);
  },
);
