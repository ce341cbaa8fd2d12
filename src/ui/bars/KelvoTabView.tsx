import { type ReactNode, useCallback, useEffect, useLayoutEffect, useRef, useState } from "react";
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  View,
} from "react-native";
import { colors } from "#/domain/constants/colors";
import { TAB_VIEW_BAR_HEIGHT } from "#/domain/constants/sizes";
import { device } from "#/platform/device/device";
import { Inert } from "#/platform/views/Inert";
import { useNativeDriver } from "#/platform/views/nativeDriver";
import { onTrackpad, stopHere } from "#/platform/views/scrolling";
import { RedPulse } from "../artwork/RedPulse";
import { useIsIdle } from "../hooks/useIsIdle";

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
  /** The page that is shown, or will be in a moment. */
  const resting = useRef(0);
  /** Since the app has moved them. Without a touch it's the phone or the browser that scrolls. */
  const wasTouched = useRef(false);
  const [first] = useState({ index, offset: { x: index * width, y: 0 } });
  const [position] = useState(() => new Animated.Value(first.offset.x));
  const areAllDrawn = useIsIdle();

  /** At once: on a longer way a touch could stop them between two pages. */
  const turn = useCallback(
    () => pages.current?.scrollTo({ x: resting.current * width, animated: false }),
    [width],
  );

  useLayoutEffect(() => {
    if (index === resting.current) return;
    resting.current = index;
    wasTouched.current = false;
    turn();
  }, [index, turn]);

  useEffect(() => {
    wasTouched.current = false;
    // Only then has a phone laid them out in another width.
    const later = setTimeout(turn, 100);
    return () => clearTimeout(later);
  }, [turn]);

  useEffect(() => {
    strip.current?.scrollTo({ x: (index + 0.5) * tabWidth - width / 2, animated: true });
  }, [index, width, tabWidth]);

  function touch() {
    wasTouched.current = true;
  }

  function settle({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    const page = Math.round(contentOffset.x / width);
    const isAtRest = isAt(contentOffset.x, page * width) && isAt(layoutMeasurement.width, width);
    if (!isAtRest || page === resting.current) return;
    // An Android ends a swipe, even if a tab was pressed meanwhile.
    if (!wasTouched.current) return turn();
    resting.current = page;
    onIndexChange(page);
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
        scrollsToTop={false}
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
        scrollsToTop={false}
        // A browser turns back to the page it was on when the new one is laid out on the way to it.
        pagingEnabled={isSwipeEnabled}
        scrollEnabled={isSwipeEnabled}
        showsHorizontalScrollIndicator={false}
        // It never changes: Android would jump there after it has begun to scroll.
        contentOffset={first.offset}
        scrollEventThrottle={16}
        onTouchStart={touch}
        {...onTrackpad(touch)}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: position } } }], {
          useNativeDriver,
          listener: settle,
        })}
        // iPhones may leave out the last of the events above.
        onMomentumScrollEnd={settle}
      >
        {routes.map((route, page) => (
          <View key={route.key} style={[styles.page, { width }, stopHere]}>
            <Inert isInert={page !== index}>
              {areAllDrawn || page === index || page === first.index ? renderScene(route) : null}
            </Inert>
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
