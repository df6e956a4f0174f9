/*
 * Runs the hook against the simulated phone and compares the calls recorded there with what each
 * step should cause. The first test takes one hook instance through loading, a refetch and a
 * change of page, so its steps build on each other and must keep their order. The second presses
 * the share button twice within one render.
 */
import { openDialogs } from "@quorvale/device/src/dialogs/index.jest";
import { phone } from "@quorvale/device/src/simulator/phone";
import { act, renderHook } from "@testing-library/react-native";
import { flushPromises } from "../../testing";
import { useDeepLinking } from ".";

/**
 * Lists the inputs in the order of the calls. Nothing in the first test empties the log, so each
 * expectation covers everything since its start.
 */
const getCalls = (name: string) => phone.calls.filter((call) => call.name === name).map(({ input }) => input);

test("creates a link when the page has loaded, and another one only for another page", async () => {
  const copy = jest.fn().mockResolvedValue(undefined);
  Object.assign(globalThis.navigator, { clipboard: { writeText: copy } });
  const page = {
    description: "At sunrise",
    route: "event-profile",
    title: "Yoga",
    webUrl: "https://q.test/events/12",
  } as const;
  const getOptions = (id: number, isLoading: boolean) => ({
    ...page,
    id,
    isLoading,
    payload: { classId: id },
  });

  const { rerender, result } = await renderHook(useDeepLinking, { initialProps: getOptions(12, true) });
  await flushPromises();
  // Without a link there is no URL, so copying ends before it reaches the clipboard or the
  // tracking.
  await act(() => result.current.copyUrlToClipboard());
  expect(result.current.isLoading).toBe(true);
  expect(phone.calls).toEqual([]);

  await rerender(getOptions(12, false));
  await flushPromises();
  // A refetch of page 12 leaves `loadedKey` at "event-profile-12", so the effect doesn't run again
  // and the link survives.
  await rerender(getOptions(12, true));
  await flushPromises();
  expect(getCalls("release")).toEqual([]);
  await rerender(getOptions(13, false));
  await flushPromises();
  expect(getCalls("release")).toEqual(["event-profile-12"]);
  expect(getCalls("createLinkObject")).toEqual(
    [12, 13].map((id) => ({
      canonicalIdentifier: `event-profile-${id}`,
      contentDescription: "At sunrise",
      customMetadata: { payload: `{"classId":${id}}`, route: "event-profile" },
      title: "Yoga",
    })),
  );

  // The link is now that of page 13. The web URL still ends in 12, because both pages take it from
  // `page`.
  await act(() => result.current.copyUrlToClipboard());
  expect(getCalls("generateShortUrl")).toEqual([
    {
      controlParameters: { $desktop_url: page.webUrl, $fallback_url: page.webUrl },
      properties: { feature: "deepLinkRoute: event-profile", tags: ["id:13"] },
    },
  ]);
  expect(copy).toHaveBeenCalledTimes(1);
  expect(getCalls("track")).toEqual([
    { event: "shared_via_deep_link_copied", properties: { id: 13, route: "event-profile" } },
  ]);
});

test("a second press while the URL is being generated opens no second sheet", async () => {
  const page = { description: "At sunrise", id: 12, route: "event-profile", title: "Yoga" } as const;
  const { result } = await renderHook(useDeepLinking, {
    initialProps: { ...page, webUrl: "https://q.test/events/12" },
  });
  await flushPromises();
  // Both presses use the function of the same render, so only a guard that works before the next
  // render can stop the second.
  await act(async () => {
    void result.current.shareLinkViaDrawer();
    void result.current.shareLinkViaDrawer();
  });
  await flushPromises();
  expect(openDialogs).toHaveLength(1);
});
