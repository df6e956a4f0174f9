import { generateFetchMore } from "./InstructorSubscribers.utils";

const variables = { first: 25, productId: 7 };
const subscribers = [{ id: 900 }, { id: 812 }];

test.each([
  ["goes on behind the last subscription", { subscribers }, [{ ...variables, offset: 812 }]],
  ["without a last one it begins anew", { subscribers: [] }, [variables]],
  ["waits for the answer that is under way", { isLoading: true, subscribers }, []],
  ["has nothing more to ask for", { hasMore: false, subscribers }, []],
])("%s", (_, state, inputs) => {
  const fetchMore = jest.fn();
  generateFetchMore({ fetchMore, hasMore: true, isLoading: false, variables, ...state })();
  expect(fetchMore.mock.calls.map(([options]) => options.variables.input)).toEqual(inputs);
});
