/*
 * Gallery entry that shows the bottom sheet behind a button, because the sheet needs an owner for
 * its open state.
 */
import { useIsOpen } from "@quorvale/hooks";
import { View } from "react-native";
import { ContainedButton } from "../containedButton";
import { Text } from "../text";
import { BottomSheet } from ".";

/**
 * The sheet stays rendered and only `isVisible` changes, so its closing animation can play.
 */
const Opener = () => {
  const [isOpen, { setClosed, setOpen }] = useIsOpen(false);
  return (
    <>
      <ContainedButton onPress={setOpen} size="CONDENSED">
        Open the sheet
      </ContainedButton>
      <BottomSheet isVisible={isOpen} onHide={setClosed} title="A sheet">
        <View style={{ padding: 40 }}>
          <Text>A few rows or one filter</Text>
        </View>
      </BottomSheet>
    </>
  );
};

export const states = { "opened by a button": <Opener /> };
