import {
  NavigationContainer,
  type NavigationContainerRef,
  NavigationIndependentTree,
  type ParamListBase,
} from "@react-navigation/native";
import { createStackNavigator, type StackScreenProps, TransitionPresets } from "@react-navigation/stack";
import { type ComponentType, useRef } from "react";
import { useWindowDimensions, View } from "react-native";
import { ScreenTitleAnnouncer } from "../../context/screenTitle";
import { useThemeStyles } from "../../hooks/useTheme";
import { type BreakpointName, isWeb } from "../../utilities/platform";
import { Modal } from "../modal";
import { stylesheets } from "./MultiStepModal.styles";
import { getModalHeight, MAX_MODAL_WIDTH } from "./MultiStepModal.utils";
import { shouldDetachInactiveSteps } from "./shouldDetachInactiveSteps";

/**
 * A step of the modal. Its `navigation` opens other steps and goes back, but can't open the app's screens.
 */
type Step<Steps extends ParamListBase> = {
  [Name in keyof Steps & string]: { Component: ComponentType<StackScreenProps<Steps, Name>>; name: Name };
}[keyof Steps & string];

export type MultiStepModalProps<Steps extends ParamListBase> = {
  screens: readonly Step<Steps>[];
  /** The name of the step to start with. If no step has this name, the modal starts with the first one. */
  initialRouteName?: string;
  title?: string;
  visible?: boolean;
  /**
   * Called when the user presses beside the box, or the phone's back button on the first step. The steps also
   * need a close button of their own, because the box fills phones and narrow windows.
   */
  onClose?: () => void;
};

type MultiStepModalViewProps<Steps extends ParamListBase> = MultiStepModalProps<Steps> & {
  breakpoint?: BreakpointName;
};

const Stack = createStackNavigator();

export const MultiStepModal = <Steps extends ParamListBase>({
  breakpoint,
  initialRouteName,
  onClose,
  screens,
  title,
  visible,
}: MultiStepModalViewProps<Steps>) => {
  const themed = useThemeStyles(stylesheets);
  // On phones, the height follows the window, which changes when a phone is unfolded. In browsers, the height
  // is fixed, because the keyboard would change it.
  const { height: windowHeight, width } = useWindowDimensions();
  const height = isWeb ? getModalHeight({ breakpoint }) : windowHeight;
  const navigationRef = useRef<NavigationContainerRef<ParamListBase>>(null);
  const goBack = () => {
    if (navigationRef.current?.canGoBack()) navigationRef.current.goBack();
    else onClose?.();
  };
  return (
    <Modal aria-label={title} onCloseModal={onClose} onRequestClose={goBack} visible={visible}>
      <View
        style={[
          stylesheets.main.container,
          isWeb && breakpoint === "DESKTOP" && stylesheets.main.containerDesktop,
          { height, maxHeight: height, width: Math.min(width, MAX_MODAL_WIDTH) },
        ]}
      >
        <NavigationIndependentTree>
          <NavigationContainer documentTitle={{ enabled: false }} ref={navigationRef}>
            <Stack.Navigator
              detachInactiveScreens={shouldDetachInactiveSteps}
              initialRouteName={screens.find(({ name }) => name === initialRouteName)?.name}
              screenLayout={({ children }) => <ScreenTitleAnnouncer>{children}</ScreenTitleAnnouncer>}
              screenOptions={{
                ...TransitionPresets.SlideFromRightIOS,
                animation: "slide_from_right",
                cardShadowEnabled: false,
                cardStyle: themed("card"),
                headerShown: false,
                title,
              }}
            >
              {screens.map(({ Component, name }) => (
                <Stack.Screen component={Component as ComponentType<object>} key={name} name={name} />
              ))}
            </Stack.Navigator>
          </NavigationContainer>
        </NavigationIndependentTree>
      </View>
    </Modal>
  );
};
