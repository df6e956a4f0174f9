import { Button } from "@quorvale/native-components/src/components/button";
import { InfoScreen } from "@quorvale/native-components/src/components/infoScreen";
import { ScreenFrame } from "@quorvale/native-components/src/components/screenFrame";
import { useLoginGate } from "@quorvale/native-components/src/hooks/useLoginGate";
import type { ScreenProps } from "@quorvale/native-components/src/routes";
import { generateGoToRoute, getReturnParams } from "@quorvale/native-components/src/utilities/navigation";
import { useEffect, useEffectEvent } from "react";

/**
 * Shown to guests instead of a screen that needs an account. The login prompt opens once by itself. Guests
 * who dismiss it can log in or go back with the buttons on this page.
 */
export const MembersOnly = ({ navigation, route }: ScreenProps) => {
  const requireLogin = useLoginGate();
  const openLogin = useEffectEvent(() => {
    // Only open the prompt on the visible screen. After a sign-out, the screens below it also show this page
    // until they close.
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
