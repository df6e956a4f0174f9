import { Button } from "@quorvale/native-components/src/components/button";
import { InfoScreen } from "@quorvale/native-components/src/components/infoScreen";
import { ScreenFrame } from "@quorvale/native-components/src/components/screenFrame";
import { useLoginGate } from "@quorvale/native-components/src/hooks/useLoginGate";
import type { ScreenProps } from "@quorvale/native-components/src/routes";
import { generateGoToRoute, getReturnParams } from "@quorvale/native-components/src/utilities/navigation";
import { useEffect, useEffectEvent } from "react";

/**
 * What a guest sees of a screen that needs an account. The login gate opens over it, once, and after the sign-in the
 * person is on that screen. Whoever comes back without an account finds the way to the login, and the way out.
 */
export const MembersOnly = ({ navigation, route }: ScreenProps) => {
  const requireLogin = useLoginGate();
  const openLogin = useEffectEvent(() => {
    // At a sign-out the screens below the open one are about to go.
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
        description="This page is for members."
        title="You are not signed in"
      />
    </ScreenFrame>
  );
};
