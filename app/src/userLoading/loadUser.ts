/*
 * Loads the signed-in user in two steps: the REST profile supplies the id with which the GraphQL
 * query then fetches billing, instructor and subscription data. Both results are merged into one
 * stored user, and the analytics and link services learn the identity afterwards. Failures of
 * either step meet in one `catch`, where the message `NETWORK_ERROR` separates a lost connection
 * from an answer that the server has given. A session key taken at the start is compared after
 * each wait, so that an old response can't change a new session.
 */
import { CombinedGraphQLErrors, ServerError, ServerParseError } from "@apollo/client/errors";
import { alert, analyticsClient, linkService } from "@quorvale/device";
import { type AppClient, graphql, networkOnly } from "@quorvale/native-components/src/graphql";
import { getSessionKey, reduxStore } from "@quorvale/native-components/src/reduxStore";
import { endpoints } from "../restClient/endpoints";
import { NETWORK_ERROR } from "../restClient/request";
import type { AppDispatch, AppState } from "../store";
import { addPlanAndReferralCode } from "./addPlanAndReferralCode";

export const userQuery = graphql(`
  query UserStore_loadUser_userQuery($input: UserInput!) {
    user(input: $input) {
      id
      hasBillingAccount
      hasTrialedPreviously
      instructor { id isApproved isReadyForReview }
      isPrivate
      parent { id }
      subscription {
        id
        cancelsAtPeriodEnd
        hasVenueAccess
        hasVirtualAccess
        nextBillingDate
        plan
        status
      }
    }
  }
`);

const { fetchUserBegin, fetchUserFailure, fetchUserSuccess } = reduxStore.user.actions;

/**
 * These errors mean that the server has answered, if only with a failure or an unreadable body.
 * Other errors of a query count as a lost connection.
 */
const isServerError = (error: unknown): boolean =>
  [CombinedGraphQLErrors, ServerError, ServerParseError].some((kind) => kind.is(error));

const fetchGraphqlUser = async (client: AppClient | null, id: number) => {
  if (!client) throw new Error("The user can't be loaded before there is an API client");
  const { data, error } = await client.query({
    ...networkOnly,
    query: userQuery,
    variables: { input: { id } },
  });
  // A user in the response is used even if an error comes with it. With neither a user nor an
  // error, the server doesn't know the id, which counts as a failure and not as being offline.
  if (data?.user) return data.user;
  if (error && !isServerError(error)) throw new Error(NETWORK_ERROR);
  throw error ?? new Error(`The server hasn't found the user ${id}`);
};

export const showOfflineAlert = () => alert("Sorry, we are having trouble accessing the internet");

/**
 * Loads the signed-in user, and reports their identity to the analytics and link services.
 *
 * This function never rejects, but stores the result or the error. Responses are ignored if the session has
 * changed in the meantime. Without a network, it calls `onOffline` instead, which shows an alert by default.
 */
export const loadUser =
  (onOffline?: () => void) => async (dispatch: AppDispatch, getState: () => AppState) => {
    // Must be read before the first request, because it stands for the session to which the
    // responses belong.
    const sessionKey = getSessionKey(getState());
    const hasSessionChanged = () => getSessionKey(getState()) !== sessionKey;

    dispatch(fetchUserBegin());
    try {
      const profile = await endpoints.getLoggedInUserInfo();
      if (hasSessionChanged()) return;
      const user = await fetchGraphqlUser(getState().apolloClient.client, profile.id);
      if (hasSessionChanged()) return;

      const { hasBillingAccount, hasTrialedPreviously, instructor, subscription } = user;
      // The GraphQL fields come after the profile's, so they win if both contain the same field.
      dispatch(
        fetchUserSuccess({
          ...addPlanAndReferralCode(profile),
          hasBillingAccount,
          hasTrialedPreviously,
          instructor,
          subscription,
        }),
      );
      const { firstname, id, lastname, registerdate, username } = profile;
      const traits = { firstname, isInstructor: instructor?.id != null, lastname, registerdate, username };
      analyticsClient.identify(String(id), traits);
      linkService.setIdentity(String(id));
    } catch (error) {
      // Failures can be outdated too: a 401 for the previous token must not remove the user who
      // has signed in since.
      if (hasSessionChanged()) return;
      if (error instanceof Error && error.message === NETWORK_ERROR) {
        // No failure is dispatched here, so the stored user stays available offline.
        (onOffline ?? showOfflineAlert)();
      } else {
        dispatch(fetchUserFailure(error));
      }
    }
  };
