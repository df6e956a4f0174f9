/*
 * Shows a modal with two steps: the first opens the second with an amount, and the second goes
 * back. `Flow` owns the open state and passes `setClosed` on twice, as `onClose` for the modal
 * itself and through `CloseContext` for the close button inside a step.
 */
import { useIsOpen } from "@quorvale/hooks";
import type { StackScreenProps } from "@react-navigation/stack";
import { createContext, use } from "react";
import { View } from "react-native";
import { CloseButton } from "../closeButton";
import { ContainedButton } from "../containedButton";
import { Text } from "../text";
import { MultiStepModal } from ".";

/**
 * The parameters of each step. It has to be a type alias, because an interface lacks the index
 * signature that `ParamListBase` asks for.
 */
type Steps = { Review: undefined; Tip: { amount: number } };

/**
 * The navigator renders the steps with just its own props, so the close handler reaches them by
 * context.
 */
const CloseContext = createContext(() => {});

const Review = ({ navigation }: StackScreenProps<Steps, "Review">) => (
  <View style={{ gap: 16, padding: 16 }}>
    <CloseButton onPress={use(CloseContext)} />
    <Text size="subtitle1">How was the class?</Text>
    <ContainedButton onPress={() => navigation.navigate("Tip", { amount: 5 })}>Send Tip</ContainedButton>
  </View>
);

const Tip = ({ navigation, route }: StackScreenProps<Steps, "Tip">) => (
  <View style={{ gap: 16, padding: 16 }}>
    <Text size="subtitle1">{`A tip of $${route.params.amount}`}</Text>
    <ContainedButton onPress={navigation.goBack}>Back</ContainedButton>
  </View>
);

const Flow = () => {
  const [isOpen, { setClosed, setOpen }] = useIsOpen(false);
  return (
    <CloseContext value={setClosed}>
      <ContainedButton onPress={setOpen} size="CONDENSED">
        Open
      </ContainedButton>
      <MultiStepModal<Steps>
        onClose={setClosed}
        screens={[
          { Component: Review, name: "Review" },
          { Component: Tip, name: "Tip" },
        ]}
        title="Review class"
        visible={isOpen}
      />
    </CloseContext>
  );
};

export const states = { "two steps": <Flow /> };
