import { updateNotifications } from "./useLiveNotifications.utils";

test("the list follows what the server pushes", () => {
  const held = [{ id: 1 }];
  const update = (event: Parameters<typeof updateNotifications>[1]) =>
    updateNotifications({ notificationsFeed: { notifications: held } }, event).notificationsFeed
      ?.notifications;
  expect(update({ newNotification: { id: 2 } })).toEqual([{ id: 2 }, ...held]);
  expect(update({ newNotification: { id: 1 } })).toBe(held);
  expect(update({ removeNotification: { id: 1 } })).toEqual([]);
  expect(update(null)).toBe(held);
});
