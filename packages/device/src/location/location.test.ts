import { phone } from "../simulator/phone";
import { location, type Position } from ".";

const flushPromises = () => new Promise((resolve) => setTimeout(resolve));

afterEach(() => phone.reset());

test("a watch reports the phone's positions until it is stopped", async () => {
  const positions: Position[] = [];
  const stop = location.watchPosition((position) => positions.push(position));
  const first = phone.state.position;
  const next = { latitude: 40.7, longitude: -74 };
  await flushPromises();
  phone.change({ position: next });
  stop();
  phone.change({ position: first });
  expect(positions).toEqual([first, next]);
});

test("without the permission, a watch reports nothing and `getPosition` fails", async () => {
  phone.state.permissions.location = "denied";
  const onPosition = jest.fn();
  const stop = location.watchPosition(onPosition);
  await flushPromises();
  phone.change({ position: { latitude: 0, longitude: 0 } });
  stop();
  expect(onPosition).not.toHaveBeenCalled();
  await expect(location.getPosition()).rejects.toThrow("permission");
});
