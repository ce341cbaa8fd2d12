import { type ReactNode, useEffect, useRef, useState } from "react";
import { Animated, Pressable, ScrollView, StyleSheet, Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { TAB_VIEW_BAR_HEIGHT } from "#/domain/constants/sizes";
import { device } from "#/platform/device/device";
import { Inert } from "#/platform/views/Inert";
import { useNativeDriver } from "#/platform/views/nativeDriver";
import { onTrackpad, stopHere } from "#/platform/views/scrolling";
import { RedPulse } from "../artwork/RedPulse";

type Tab = { key: string; title: string };

type Props<T extends Tab> = {
  routes: readonly T[];
  /** The selected tab. */
  index: number;
  /** The user has pressed another tab, or swiped to it. */
  onIndexChange: (index: number) => void;
  renderScene: (route: T) => ReactNode;
  /** How many tabs share the width of the window. With more, the strip scrolls. */
  numberOfTabs?: number;
  height?: number;
  isSwipeEnabled?: boolean;
  /** The tab with something new. */
  pulsingTab?: T["key"];
};

const isAt = (x: number, edge: number) => Math.abs(x - edge) <= 1;

/** A strip of tabs with swipeable pages below it. */
export function KelvoTabView<T extends Tab>({
  routes,
  index,
  onIndexChange,
  renderScene,
  numberOfTabs = 2,
  height,
  isSwipeEnabled = true,
  pulsingTab,
}: Props<T>) {
  // Foldables and turned tablets change it.
  const [width, setWidth] = useState(device.window.width);
  const tabWidth = width / numberOfTabs;
  const strip = useRef<ScrollView>(null);
  const pages = useRef<ScrollView>(null);
  /** Where the pages are on their way to, unless a finger moves them. */
  const target = useRef<number | null>(null);
  /** Otherwise it was the browser, which scrolls to what gets the focus. */
  const wasTouched = useRef(false);
  /** Where they are. */
  const offset = useRef(index * width);
  const [position] = useState(() => new Animated.Value(index * width));

  useEffect(() => {
    // Pages that a finger has moved there already tell of no arrival.
    target.current = isAt(offset.current, index * width) ? null : index;
    pages.current?.scrollTo({ x: index * width, animated: true });
    strip.current?.scrollTo({ x: (index + 0.5) * tabWidth - width / 2, animated: true });
  }, [index, width, tabWidth]);

  function touch() {
    wasTouched.current = true;
  }

  function settle(x: number) {
    offset.current = x;
    const page = Math.round(x / width);
    if (!isAt(x, page * width)) return;
    if (target.current === null && wasTouched.current && page !== index) onIndexChange(page);
    if (target.current === page) target.current = null;
  }

  return (
    <View
      style={height === undefined ? styles.filling : { height }}
      // A browser gives none to a screen that is covered.
      onLayout={({ nativeEvent }) => setWidth((last) => nativeEvent.layout.width || last)}
    >
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        role="tablist"
      >
        {routes.map(({ key, title }, tab) => (
          <Pressable
            key={key}
            role="tab"
            aria-selected={tab === index}
            style={[styles.tab, { width: tabWidth }]}
            onPress={() => tab === index || onIndexChange(tab)}
          >
            <Text
              maxFontSizeMultiplier={1.5}
              style={[styles.title, tab === index && { color: colors.basil }]}
            >
              {title}
            </Text>
            {key === pulsingTab ? (
              <View style={styles.pulse}>
                <RedPulse />
              </View>
            ) : null}
          </Pressable>
        ))}
        <Animated.View
          style={[
            styles.indicator,
            { width: tabWidth },
            { transform: [{ translateX: Animated.divide(position, numberOfTabs) }] },
          ]}
        />
      </ScrollView>
      <Animated.ScrollView
        ref={pages}
        horizontal
        // A browser turns back to the page it was on when the new one is laid out on the way to it.
        pagingEnabled={isSwipeEnabled}
        scrollEnabled={isSwipeEnabled}
        showsHorizontalScrollIndicator={false}
        contentOffset={{ x: index * width, y: 0 }}
        scrollEventThrottle={16}
        onTouchStart={touch}
        {...onTrackpad(touch)}
        onScrollBeginDrag={() => {
          target.current = null;
        }}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: position } } }], {
          useNativeDriver,
          listener: ({ nativeEvent }: { nativeEvent: { contentOffset: { x: number } } }) =>
            settle(nativeEvent.contentOffset.x),
        })}
      >
        {routes.map((route, page) => (
          <View key={route.key} style={[styles.page, { width }, stopHere]}>
            <Inert isInert={page !== index}>{renderScene(route)}</Inert>
          </View>
        ))}
      </Animated.ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  strip: { flexGrow: 0, height: TAB_VIEW_BAR_HEIGHT, backgroundColor: colors.white },
  tab: {
    flexDirection: "row",
    height: TAB_VIEW_BAR_HEIGHT,
    alignItems: "center",
    justifyContent: "center",
  },
  title: {
    fontFamily: "ProximaNova-Regular",
    fontSize: 12,
    letterSpacing: 0.34,
    color: colors.steel,
  },
  pulse: { marginLeft: 7.5, marginRight: -27.5, top: -2.75 },
  page: { height: "100%" },
  indicator: { position: "absolute", left: 0, bottom: 0, height: 2, backgroundColor: colors.basil },
});
