import type { PropsWithChildren } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { navigate } from "#/navigation/navigation";
import type { RouteName } from "#/navigation/routes";
import type { Screen } from "#/navigation/tree";

/** Stands in for a screen that has yet to be built, with links to where the real one will lead. */
export function placeholder(name: string, ...leadsTo: RouteName[]): Screen {
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each screen, when the app starts.
  const PlaceholderScene = () => <Placeholder name={name} leadsTo={leadsTo} />;
  return () => PlaceholderScene;
}

type Props = PropsWithChildren<{ name: string; leadsTo?: RouteName[] }>;

export function Placeholder({ name, leadsTo = [], children }: Props) {
  return (
    <View style={styles.scene}>
      <Text style={styles.name}>{name}</Text>
      {leadsTo.map((route) => (
        <Pressable key={route} accessibilityRole="link" onPress={() => navigate(route as "More")}>
          <Text style={styles.link}>{route}</Text>
        </Pressable>
      ))}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  scene: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 16,
    padding: 16,
    backgroundColor: colors.white,
  },
  name: { fontSize: 18, color: colors.blackTitle },
  link: { fontSize: 16, color: colors.basil },
});
