import { createPaymentMethod } from "@stripe/stripe-react-native";
import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { createRef } from "react";
import { phone } from "../simulator/phone";
import { CardField, type CardFieldHandle } from ".";
import { toArgbHex } from "./colors";
import { PhoneCardField } from "./PhoneCardField";
import { createTestPaymentMethod } from "./testCards";

jest.mock("@stripe/stripe-react-native", () => ({ CardField: () => null, createPaymentMethod: jest.fn() }));

test("the card field reports whether the card is valid, and never records the card's data", async () => {
  const ref = createRef<CardFieldHandle>();
  const reports: boolean[] = [];
  await render(<CardField onChange={({ valid }) => reports.push(valid)} ref={ref} />);
  await fireEvent.changeText(await screen.findByLabelText("Card number"), "4000000000000002");
  await fireEvent.changeText(screen.getByLabelText("Expiry date"), "1299");
  await fireEvent.changeText(screen.getByLabelText("CVC"), "123");
  expect(ref.current?.valid).toBe(true);
  expect(await ref.current?.createPaymentMethod()).toEqual({
    paymentMethod: { id: "pm_card_chargeDeclined" },
  });
  await fireEvent.changeText(screen.getByLabelText("CVC"), "12");
  expect(reports).toEqual([false, false, true, false]);
  expect(JSON.stringify(phone.calls)).not.toMatch(/4000|123/);
});

test("a payment uses the card in the topmost field, even after other fields have opened and closed", async () => {
  const fields = { page: createRef<CardFieldHandle>(), window: createRef<CardFieldHandle>() };
  const createFields = (...names: (keyof typeof fields)[]) => (
    <>
      {names.map((name) => (
        <CardField key={name} ref={fields[name]} />
      ))}
    </>
  );
  const pay = async (name: keyof typeof fields, number: string) => {
    await waitFor(() => expect(fields[name].current?.valid).toBe(false));
    await fireEvent.changeText(screen.getByLabelText("Card number"), number);
    await fireEvent.changeText(screen.getByLabelText("Expiry date"), "1299");
    await fireEvent.changeText(screen.getByLabelText("CVC"), "123");
    return (await fields[name].current?.createPaymentMethod())?.paymentMethod?.id;
  };
  await render(createFields("page"));
  expect(await pay("page", "5555555555554444")).toBe("pm_card_mastercard");
  await screen.rerender(createFields("page", "window"));
  expect(await pay("window", "4242424242424242")).toBe("pm_card_visa");
  await screen.rerender(createFields("page"));
  expect(await pay("page", "5555555555554444")).toBe("pm_card_mastercard");
});

test("a card is rejected only for an error of its own; a network error or an outage of the payment service throws", async () => {
  const ref = createRef<CardFieldHandle>();
  await render(<PhoneCardField ref={ref} />);
  await waitFor(() => expect(ref.current).not.toBeNull());
  const cardError = { code: "Failed", message: "Your card number is incorrect.", type: "card_error" };
  jest.mocked(createPaymentMethod).mockResolvedValueOnce({ error: cardError } as never);
  expect(await ref.current?.createPaymentMethod()).toEqual({ error: { message: cardError.message } });
  for (const error of [
    { code: "Failed", message: "Unable to resolve host", type: null },
    { code: "Failed", message: "An error occurred on our side.", type: "api_error" },
  ]) {
    jest.mocked(createPaymentMethod).mockResolvedValueOnce({ error } as never);
    await expect(ref.current?.createPaymentMethod()).rejects.toThrow(error.message);
  }
});

test.each([
  ["4242 4242 4242 4242", "12/99", "123", "pm_card_visa"],
  ["3782 8224 6310 005", "12/99", "1234", "pm_card_amex"],
  ["3782 8224 6310 005", "12/99", "123", "Your card's security code is incomplete."],
  ["4242 4242 4242 4241", "12/99", "123", "Your card number is invalid."],
  ["4242 4242 4242 4242", "13/99", "123", "Your card's expiration date is invalid."],
  ["4242 4242 4242 4242", "12/20", "123", "Your card's expiration date is invalid."],
  ["4000 0000 0000 0010", "12/99", "123", "The sandbox takes only test cards, such as 4242 4242 4242 4242."],
])("test card %s, expiry date %s, CVC %s: %s", (number, expiry, cvc, expected) => {
  const { error, paymentMethod } = createTestPaymentMethod({ number, expiry, cvc });
  expect(paymentMethod?.id ?? error?.message).toBe(expected);
});

test.each([
  ["rgba(255, 255, 255, 0.5)", "#80ffffff"],
  ["#EB1C26", "#ffeb1c26"],
  ["transparent", "#00000000"],
  [undefined, undefined],
])("converts the color %s to %s for the phone's card field", (color, fieldColor) => {
  expect(toArgbHex(color)).toBe(fieldColor);
});
