/*
 * Switches between a list of page names and one open page, with a single state that holds the open
 * name or `null`. A press on a name opens it; the title at the top and the back key return to the
 * list. Pages are rendered inside a stand-alone navigation context, as there is no navigator
 * around them.
 */
import { NavigationContext } from "@react-navigation/native";
import { type ComponentType, type ContextType, useEffect, useState } from "react";
import { Pressable, ScrollView, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { ModalStyle } from "#/domain/constants/sizes";
import { Configuration } from "#/platform/build/configuration";
import { onBackKey } from "#/platform/device/backKey";
import { getQuery } from "#/platform/links/query";
import { AppRoot } from "../AppRoot";
import { pages } from "./pages";

/** Some widgets ask whether their screen is in front. */
const screen = {
  isFocused: () => true,
  // Returns an empty function because callers use the result to unsubscribe, often as the cleanup
  // of an effect.
  addListener: () => () => {},
} as unknown as ContextType<typeof NavigationContext>;

/** The kit, each widget in each of its states. `?page=Buttons` opens one page. */
export function Gallery() {
  // The initializer runs only on the first render, so a later change of the query doesn't switch
  // the page.
  const [open, setOpen] = useState<string | null>(() => getQuery("page"));
  useEffect(
    () =>
      onBackKey(() => {
        setOpen(null);
        // Returned on the list too, where setting `null` again changes nothing.
        return true;
      }),
    [],
  );
  // Entries of `pages` are functions that return a component. They are called on each render, so
  // they must return the same component each time, or React would remount the page and drop its
  // state. An unknown name gives `undefined` and shows the list.
  const Page: ComponentType | undefined = open ? pages[open]?.() : undefined;
  return (
    <AppRoot appName={Configuration.app}>
      {Page ? (
        <View style={ModalStyle.container}>
          <Pressable accessibilityRole="button" onPress={() => setOpen(null)}>
            <Text style={styles.title}>‹ {open}</Text>
          </Pressable>
          <NavigationContext.Provider value={screen}>
            <Page />
          </NavigationContext.Provider>
        </View>
      ) : (
        <ScrollView style={ModalStyle.container}>
          {Object.keys(pages).map((name) => (
            <Pressable key={name} accessibilityRole="link" onPress={() => setOpen(name)}>
              <Text style={styles.title}>{name}</Text>
            </Pressable>
          ))}
        </ScrollView>
      )}
    </AppRoot>
  );
}

const styles = StyleSheet.create({
  title: { padding: 12, fontFamily: "ProximaNova-Semibold", fontSize: 16, color: colors.plum },
});
