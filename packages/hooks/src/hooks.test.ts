import { act, renderHook } from "@testing-library/react-native";
import { AppState, Dimensions } from "react-native";
import { useIsOpen, useOnForeground, useSelectedPeople, useStateWithPrevious, useWidth } from ".";

test("useIsOpen toggles an undecided value to open, and handles two toggles in a row", async () => {
  const { result } = await renderHook(() => useIsOpen(null));
  expect(result.current[0]).toBeNull();
  await act(() => result.current[1].toggle());
  expect(result.current[0]).toBe(true);
  const { toggle } = result.current[1];
  await act(() => {
    toggle();
    toggle();
  });
  expect(result.current[0]).toBe(true);
});

test("useSelectedPeople compares people by their ID", async () => {
  const { result } = await renderHook(() => useSelectedPeople([{ id: 1 }, { id: 2 }]));
  await act(() => result.current[1].setToggle({ id: 1 }));
  await act(() => result.current[1].setToggle({ id: 1 }));
  expect(result.current[0]).toEqual([{ id: 2 }, { id: 1 }]);
});

test("useStateWithPrevious keeps the previous value", async () => {
  const { result } = await renderHook(() => useStateWithPrevious(false));
  expect(result.current[0]).toEqual({ value: false, previous: null });
  await act(() => result.current[1](true));
  expect(result.current[0]).toEqual({ value: true, previous: false });
});

test("useWidth follows the width of the window, and leaves no gap between two ranges", async () => {
  const resize = (width: number) => {
    const size = { width, height: 800, scale: 1, fontScale: 1 };
    Dimensions.set({ window: size, screen: size });
  };
  resize(599.4);
  const breakpoints = [
    { name: "MOBILE", low: 0, high: 599 },
    { name: "DESKTOP", low: 600, high: 9999 },
  ] as const;
  const { result } = await renderHook(() => useWidth({ breakpoints }));
  expect(result.current.breakpoint).toBe("MOBILE");
  await act(() => resize(600));
  expect(result.current.breakpoint).toBe("DESKTOP");
});

test("useOnForeground fires after a return from the background, but not from an iPhone's notification center", async () => {
  const onForeground = jest.fn();
  const addEventListener = jest.spyOn(AppState, "addEventListener");
  await renderHook(() => useOnForeground(onForeground));
  const changeState = addEventListener.mock.calls[0]?.[1];
  for (const state of ["inactive", "active", "inactive", "background"] as const) changeState?.(state);
  expect(onForeground).not.toHaveBeenCalled();
  for (const state of ["active", "inactive", "active"] as const) changeState?.(state);
  expect(onForeground).toHaveBeenCalledTimes(1);
});

test("useOnForeground fires when a page that was opened in a background tab is first shown", async () => {
  Object.assign(AppState, { currentState: "background" });
  const onForeground = jest.fn();
  const addEventListener = jest.spyOn(AppState, "addEventListener");
  await renderHook(() => useOnForeground(onForeground));
  addEventListener.mock.lastCall?.[1]("active");
  expect(onForeground).toHaveBeenCalledTimes(1);
});
