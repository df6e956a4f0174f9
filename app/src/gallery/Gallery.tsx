/*
 * Draws the widgets from Gallery.utils on one scrolling page, state by state, below tabs that
 * switch the theme. The chosen theme is kept twice: in React state for the tabs, and in the user
 * slice of the gallery's own Redux store. Both start from initialTheme and have to change
 * together, or the tabs would show another theme than the store holds.
 */
import { Tabs } from "@quorvale/native-components/src/components/tabs";
import { Text } from "@quorvale/native-components/src/components/text";
import { useThemeStyles } from "@quorvale/native-components/src/hooks/useTheme";
import { reduxStore } from "@quorvale/native-components/src/reduxStore";
import { THEMES, type Theme } from "@quorvale/native-components/src/utilities/theme";
import { combineReducers, configureStore } from "@reduxjs/toolkit";
import { useState } from "react";
import { ScrollView, View } from "react-native";
import { initialWindowMetrics, SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { stylesheets } from "./Gallery.styles";
import { widgets } from "./Gallery.utils";

const THEME_TABS = [
  { index: THEMES.light, title: "Light" },
  { index: THEMES.dark, title: "Dark" },
];

type PageProps = { chosenTheme: Theme; onChangeTheme: (theme: Theme) => void };

/**
 * Rendered below the Provider, so that this component's hooks and the widgets can reach the
 * gallery's store.
 */
const Page = ({ chosenTheme, onChangeTheme }: PageProps) => {
  // Styles with an entry in template are looked up through this function. The title and state
  // styles have none, so they are read from main directly.
  const themed = useThemeStyles(stylesheets);
  return (
    <ScrollView style={themed("page")}>
      <Tabs<Theme> index={chosenTheme} onChange={onChangeTheme} tabs={THEME_TABS} />
      {widgets.map(({ isFullWidth, name, states }) => (
        <View key={name} style={themed("widget")}>
          <Text role="heading" size="subtitle1" style={stylesheets.main.title}>
            {name}
          </Text>
          {Object.entries(states).map(([stateName, state]) => (
            <View key={stateName}>
              <Text size="footnote" style={themed("stateName")}>
                {stateName}
              </Text>
              <View style={!isFullWidth && stylesheets.main.state}>{state}</View>
            </View>
          ))}
        </View>
      ))}
    </ScrollView>
  );
};

/**
 * Builds a store with its own state from the shared reducers, so actions dispatched in the gallery
 * change no other store. A widget that reads a further slice needs its reducer added here.
 */
const createStore = (theme: Theme) => {
  const { explore, facebook, network, user } = reduxStore;
  const store = configureStore({
    reducer: combineReducers({
      explore: explore.reducer,
      facebook: facebook.reducer,
      network: network.reducer,
      user: user.reducer,
    }),
  });
  // Sets the theme before the store is handed out, so the first render already uses it.
  store.dispatch(user.actions.changeTheme(theme));
  return store;
};

/** Shows most widgets in all their states. Look here before you write a new widget. */
export const Gallery = ({ initialTheme = THEMES.light }: { initialTheme?: Theme }) => {
  const [theme, setTheme] = useState<Theme>(initialTheme);
  // The function runs only on the first render. A new store on each render would lose the widgets'
  // state, and a later change of initialTheme has no effect.
  const [store] = useState(() => createStore(initialTheme));
  const onChangeTheme = (chosen: Theme) => {
    setTheme(chosen);
    store.dispatch(reduxStore.user.actions.changeTheme(chosen));
  };
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <Provider store={store}>
        <Page chosenTheme={theme} onChangeTheme={onChangeTheme} />
      </Provider>
    </SafeAreaProvider>
  );
};
