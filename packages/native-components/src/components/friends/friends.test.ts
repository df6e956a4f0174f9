import { getIsFriendRequestsSent, getItemLayout, getSections } from "./Friends.utils";

const createMember = (id: number, firstname: string, lastname: string | null = null) => ({
  user: { firstname, id, lastname, photo: null },
});
const createContact = (phoneNumber: string, firstname?: string) => ({ firstname, phoneNumber });

test("sorts each section by name, fits its title to the number of people and leaves out empty sections", () => {
  const onQuorvale = [createMember(1, "ben"), createMember(2, "Ben"), createMember(3, "Ben", "Ash")];
  const notOnQuorvale = [createContact("+2"), createContact("+1"), createContact("+3", "Ada")];
  const sections = getSections({ notOnQuorvale, onQuorvale, shouldSort: true });
  expect(sections.map(({ data, title }) => [title, ...data])).toEqual([
    ["3 FRIENDS ON QUORVALE", onQuorvale[2], onQuorvale[1], onQuorvale[0]],
    ["INVITE FRIENDS TO QUORVALE", notOnQuorvale[2], notOnQuorvale[1], notOnQuorvale[0]],
  ]);
  expect(getSections({ itemName: "GUEST", onQuorvale: [createMember(1, "ben")] })[0]?.title).toBe(
    "1 GUEST ON QUORVALE",
  );
  expect(getSections({})).toEqual([]);
});

test.each([
  [true, [0, 45, 107, 169, 169, 214, 276]],
  [false, [0, 0, 62, 124, 124, 124, 186]],
])("calculates the position of each row (with titles: %p)", (showHeaders, offsets) => {
  const sections = getSections({
    notOnQuorvale: [createContact("+1")],
    onQuorvale: [createMember(1, "Ada"), createMember(2, "Ben")],
    showHeaders,
  });
  expect(offsets.map((_, index) => getItemLayout(sections, index).offset)).toEqual(offsets);
});

test("suggests nobody once everyone is a friend or has a pending request", () => {
  const friend = { user: { ...createMember(1, "Ada").user, isFriend: true } };
  const friendRequest = { id: 1, recipient: { id: 9 }, sender: { id: 2 }, status: "PENDING" as const };
  const requester = { user: { ...createMember(2, "Ben").user, friendRequest, isFriend: false } };
  expect(
    [[], [friend, requester], [friend, requester, createMember(3, "Cem")]].map(getIsFriendRequestsSent),
  ).toEqual([false, true, false]);
});
