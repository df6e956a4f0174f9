import { linkService } from "@quorvale/device";
import { type RootState, reduxStore, type StoredDeepLink } from "@quorvale/native-components/src/reduxStore";
import { useEffect } from "react";
import { useStore } from "react-redux";

import { generateHandleDeepLinkReceived } from "./DeepLinking.utils";

/**
 * Handles the link that started the app, and links that are opened while this component is mounted. Renders
 * nothing.
 */
export const DeepLinkingDataLayer = () => {
  const store = useStore<RootState>();
  useEffect(
    () =>
      linkService.subscribe(
        generateHandleDeepLinkReceived({
          getAuthorizedUserId: () => store.getState().user.authorizedUserId,
          storeDeepLink: (link: StoredDeepLink) =>
            store.dispatch(reduxStore.user.actions.storeDeepLink(link)),
        }),
      ),
    [store],
  );
  return null;
};
