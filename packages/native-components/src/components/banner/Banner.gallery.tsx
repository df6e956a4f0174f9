/*
 * Shows two banners in a row, the second with a longer message, to make the border between them
 * visible.
 */
import { Banner } from ".";

const onPress = () => {};

export const isFullWidth = true;

export const states = {
  "one above another": (
    <>
      <Banner message="Your profile isn't complete yet." onPress={onPress} />
      <Banner
        message="You have no payout account. Connect one, so that your members can pay for your classes."
        onPress={onPress}
      />
    </>
  ),
};
