/**
 * Creates a callback that, in an active app, loads the user, then refetches.
 */
type Values = { isAppActive: boolean; loadUser: () => unknown; refetch: () => unknown };

export const generateUpdateUserInfo =
  ({ isAppActive, loadUser, refetch }: Values) =>
  (): void => {
    if (!isAppActive) return;
    loadUser();
    refetch();
  };
