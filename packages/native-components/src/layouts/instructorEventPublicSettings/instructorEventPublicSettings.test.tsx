import { ApolloClient, ApolloLink, InMemoryCache } from "@apollo/client";
import { ApolloProvider } from "@apollo/client/react";
import { act, fireEvent, screen } from "@testing-library/react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import { of, Subject } from "rxjs";
import type { ScreenProps } from "../../routes";
import { renderWithStore } from "../../testing";
import { InstructorEventPublicSettings } from ".";

const createClass = (isVideoPublic: boolean) => ({ __typename: "Class", id: 1, isVideoPublic });

test("a class is shown as unlisted only after the server has confirmed it", async () => {
  const response = new Subject<ApolloLink.Result>();
  const link = new ApolloLink(({ operationName }) =>
    operationName === "markClassVideosAsPrivate" ? response : of({ data: { class: createClass(true) } }),
  );
  const props = { route: { params: { id: 1 } } } as ScreenProps<"InstructorEventPublicSettings">;
  await renderWithStore(
    <ApolloProvider client={new ApolloClient({ cache: new InMemoryCache(), link })}>
      <SafeAreaInsetsContext value={{ bottom: 0, left: 0, right: 0, top: 0 }}>
        <InstructorEventPublicSettings {...props} />
      </SafeAreaInsetsContext>
    </ApolloProvider>,
  );
  await screen.findByRole("radio", { checked: true, name: /^Public/ });
  await fireEvent.press(screen.getByRole("radio", { name: /^Unlisted/ }));
  expect(screen.getByRole("radio", { checked: true, name: /^Public/ })).toBeVisible();
  await act(() => {
    response.next({ data: { markClassVideosAsPrivate: createClass(false) } });
    response.complete();
  });
  expect(await screen.findByRole("radio", { checked: true, name: /^Unlisted/ })).toBeVisible();
});
