import { useIsOpen } from "@quorvale/hooks";
import { use, useState } from "react";
import { Confirm } from "../../components/confirm";
import { AlertContext } from "../../context/alert";
import { isRejected, useSendMutation } from "../../graphql";
import { useMemberQuery } from "../../hooks/member";
import { useExclusiveAction } from "../../hooks/useExclusiveAction";
import { useRetainedData } from "../../hooks/useRetainedData";
import type { ScreenProps } from "../../routes";
import { showErrorAlert } from "../../utilities/errors";
import { getProductPrice, parseDollars, sanitizeAmount } from "../../utilities/prices";
import { sendAndVerify } from "../../utilities/unconfirmedRequests";
import { InstructorSubscriptionSettings } from "./InstructorSubscriptionSettings";
import {
  createProductMutation,
  updateProductMutation,
  userQuery,
} from "./InstructorSubscriptionSettings.operations";
import { getConfirmPriceText, MIN_PRICE } from "./InstructorSubscriptionSettings.utils";

/** The text of the price field while there is no price. The first typed digit replaces this text. */
const NO_PRICE = "---";

const PRICE_REJECTED = "Please check the price. You can only change it once every 24 hours.";

/** Lets instructors set the monthly price of their subscription. */
export const InstructorSubscriptionSettingsDataLayer = ({
  navigation,
}: ScreenProps<"InstructorSubscriptionSettings">) => {
  const { onOpen: openAlert } = use(AlertContext);
  const [isConfirmOpen, confirm] = useIsOpen(false);
  const { data, loading, refetch } = useMemberQuery(userQuery);
  const { retained: user, hasFailed, isLoading } = useRetainedData(data?.user, { loading });
  const product = user?.instructor?.instructorProducts?.[0];
  // The typed price, with the id of the product for which it was typed. `productId` is undefined if there was
  // no product yet. If the product has changed in the meantime, the typed price is ignored.
  const [typedPrice, setTypedPrice] = useState<{ productId?: number; text: string } | null>(null);
  const storedPrice = product ? getProductPrice({ product }) : NO_PRICE;
  const price = typedPrice && typedPrice.productId === product?.id ? typedPrice.text : storedPrice;
  const dollars = parseDollars(price);

  const [createProduct] = useSendMutation(createProductMutation);
  const [updateProduct] = useSendMutation(updateProductMutation);
  const [sendPrice, isSaving] = useExclusiveAction(async () => {
    const { error } = await sendAndVerify({
      isApplied: ({ instructor }: NonNullable<typeof user>) =>
        parseDollars(getProductPrice({ product: instructor?.instructorProducts?.[0] })) === dollars,
      refetch,
      send: () =>
        product
          ? updateProduct({ input: { price: dollars, productId: product.id } })
          : createProduct({ input: { name: "standard", price: dollars } }),
    });
    if (error)
      showErrorAlert(error, "Your price wasn’t saved", isRejected(error) ? PRICE_REJECTED : undefined);
    else {
      openAlert({
        isOpen: true,
        messageText: "Your subscription price was successfully updated.",
        titleText: "Success!",
      });
    }
  });
  const onSave = () => {
    if (dollars >= MIN_PRICE) confirm.setOpen();
    else {
      openAlert({ isOpen: true, messageText: `$${MIN_PRICE} minimum is required.`, titleText: "Oops" });
    }
  };
  const onConfirm = () => {
    confirm.setClosed();
    void sendPrice();
  };
  return (
    <>
      <InstructorSubscriptionSettings
        hasFailed={hasFailed}
        hasProduct={!!product}
        hasValidPayoutAccount={user?.instructor?.hasValidPayoutAccount ?? false}
        isLoading={isLoading}
        isSaving={isSaving}
        navigation={navigation}
        onChangePrice={(text) => setTypedPrice({ productId: product?.id, text: sanitizeAmount(text) })}
        onSave={onSave}
        price={price}
      />
      <Confirm
        cancelText="Cancel"
        confirmText="Confirm"
        messageText={getConfirmPriceText({ dollars, hasProduct: !!product })}
        onCancel={confirm.setClosed}
        onCloseConfirm={confirm.setClosed}
        onConfirm={onConfirm}
        titleText="Are you sure?"
        visible={isConfirmOpen}
      />
    </>
  );
};
