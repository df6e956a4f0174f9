import { Button } from "@quorvale/native-components/src/components/button";
import { InfoScreen } from "@quorvale/native-components/src/components/infoScreen";
import { ScreenFrame } from "@quorvale/native-components/src/components/screenFrame";
import { useLoginGate } from "@quorvale/native-components/src/hooks/useLoginGate";
import type { ScreenProps } from "@quorvale/native-components/src/routes";
import { generateGoToRoute, getReturnParams } from "@quorvale/native-components/src/utilities/navigation";
import { useEffect, useEffectEvent } from "react";

/**
 * Replaces a screen that needs an account while the user is a guest. The login prompt opens once, and after signing in the user
 * is on the requested screen. If they return without an account, this page offers the login again, and a way back.
 */
export const MembersOnly = ({ navigation, route }: ScreenProps) => {
  const requireLogin = useLoginGate();
  const openLogin = useEffectEvent(() => {
    // After a sign-out, the screens below the current one are about to close, so they don't show the prompt.
    if (navigation.isFocused()) requireLogin(() => {});
  });
  useEffect(() => openLogin(), []);
  return (
    <ScreenFrame backupRouteName="Explore">
      <InfoScreen
        button={
          <Button
            color="pink"
            onPress={generateGoToRoute({
              navigation,
              params: getReturnParams(route),
              routeName: "NewLogin",
            })}
            size="medium"
          >
            Login or sign up
          </Button>
        }
        description="You need an account to view this page."
        title="You’re not signed in"
      />
    </ScreenFrame>
  );
};
