/*
 * Renders the button that connects a Facebook account, and supplies the login flow with its two
 * effects: the mutation that links the account and the dispatch that stores the token. The flow
 * itself lives in `generatePromptPermissions`, which links first and stores second.
 */
import { useDispatch } from "react-redux";
import { Button } from "../../../../components/button";
import { graphql, useSendMutation } from "../../../../graphql";
import { useExclusiveAction } from "../../../../hooks/useExclusiveAction";
import { reduxStore } from "../../../../reduxStore";
import { generatePromptPermissions } from "./FbConnectBtn.utils";

/**
 * Selecting `id` along with `fbid` lets Apollo's cache update the matching record.
 */
const linkFacebookAccountMutation = graphql(`
  mutation LinkFacebookAccount($input: LinkFacebookAccountInput!) {
    linkFacebookAccount(input: $input) { id fbid }
  }
`);

export const FbConnectBtnDataLayer = () => {
  const dispatch = useDispatch();
  const [linkFacebookAccount] = useSendMutation(linkFacebookAccountMutation);
  // `isConnecting` disables the button while the flow runs, so a second tap can't start another
  // login.
  const [connect, isConnecting] = useExclusiveAction(
    generatePromptPermissions({
      linkFacebookAccount,
      setFacebookToken: (accessToken) => dispatch(reduxStore.facebook.actions.setFacebookToken(accessToken)),
    }),
  );
  return (
    <Button color="blue" disabled={isConnecting} onPress={connect} size="large">
      Connect to Facebook
    </Button>
  );
};
