/*
 * Draws a row of tabs, each an icon above a label, and reports the route of a pressed one through
 * `onPress`. Which tab is focused comes from `shown`, so a press changes nothing here until the
 * owner passes a new value. Routes are mapped to icons and labels by `looks`, and the icon in turn
 * is the key by which `dots` decides on a notification dot.
 */
import { Pressable, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { TAB_BAR_HEIGHT } from "#/domain/constants/sizes";
import type { TabBarProps } from "#/navigation/tree";
import { TabIcons } from "../icons/keyed/TabIcons";

type IconKey = keyof typeof TabIcons;

/** How a tab looks, by its route. */
export type TabLooks = Record<string, { icon: IconKey; label: string }>;

type Props = TabBarProps & {
  /**
   * A route without an entry is still drawn, see the defaults in `TabBar`.
   */
  looks: TabLooks;
  /** Where something waits. */
  dots: { [Key in IconKey]?: boolean };
};

export function TabBar({ tabs, shown, onPress, looks, dots }: Props) {
  return (
    <View accessibilityRole="tablist" style={styles.bar}>
      {tabs.map((tab) => {
        // A route missing from `looks` gets the "more" icon and its own name as the label. A tab
        // "Foo" without an entry reads "Foo", and shows a dot when `dots.more` is set. Tabs with
        // the same icon share their dot.
        const { icon = "more", label = tab } = looks[tab] ?? {};
        const focused = tab === shown;
        return (
          <Pressable
            key={tab}
            role="tab"
            aria-selected={focused}
            style={styles.tab}
            onPress={() => onPress(tab)}
          >
            <TabBarComponent icon={icon} focused={focused} hasDot={dots[icon]} />
            <Text allowFontScaling={false} style={[styles.label, { color: tint(focused) }]}>
              {label}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}

type IconProps = { icon: IconKey; focused: boolean; hasDot?: boolean };

/**
 * The icon's box has a fixed size, and the dot lies absolutely within it, so that a dot coming or
 * going moves neither icon nor label.
 */
function TabBarComponent({ icon, focused, hasDot = false }: IconProps) {
  const Icon = TabIcons[icon];
  return (
    <View style={styles.icon}>
      <Icon color={tint(focused)} />
      {hasDot && <TabNotificationDot />}
    </View>
  );
}

const TabNotificationDot = () => <View testID="dot" style={styles.dot} />;

/**
 * Used for icon and label alike, which keeps the two in the same colour.
 */
const tint = (focused: boolean) => (focused ? colors.basil : colors.steel);

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    height: TAB_BAR_HEIGHT,
    paddingTop: 3,
    paddingBottom: 8,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.lightGrey,
    backgroundColor: colors.white,
  },
  // Longer labels get more room, or "MENSAJES" would not fit among six tabs.
  tab: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
  label: { fontFamily: "ProximaNova-Regular", fontSize: 12, textAlign: "center" },
  icon: { width: 40, height: 40, alignItems: "center", justifyContent: "center" },
  dot: {
    position: "absolute",
    top: 3.75,
    right: 5.75,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: "red",
  },
});
