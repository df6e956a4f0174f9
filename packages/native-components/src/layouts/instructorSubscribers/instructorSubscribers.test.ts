import { generateFetchMore } from "./InstructorSubscribers.utils";

const variables = { first: 25, productId: 7 };
const subscribers = [{ id: 900 }, { id: 812 }];

test.each([
  ["fetches the page after the last subscription", { subscribers }, [{ ...variables, offset: 812 }]],
  ["fetches the first page if there are no subscriptions yet", { subscribers: [] }, [variables]],
  ["doesn't fetch while another request is in flight", { isLoading: true, subscribers }, []],
  ["doesn't fetch after the last page", { hasMore: false, subscribers }, []],
])("%s", (_, state, inputs) => {
  const fetchMore = jest.fn();
  generateFetchMore({ fetchMore, hasMore: true, isLoading: false, variables, ...state })();
  expect(fetchMore.mock.calls.map(([options]) => options.variables.input)).toEqual(inputs);
});
