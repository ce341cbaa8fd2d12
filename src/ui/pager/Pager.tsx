import { Children, type PropsWithChildren, useEffect, useRef } from "react";
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  View,
  type ViewStyle,
} from "react-native";
import { device } from "#/platform/device/device";
import { useIsIdle } from "../hooks/useIsIdle";

type Props = PropsWithChildren<{
  /** The page to show. Another number turns to it. */
  index: number;
  /** Called when a page has come to rest, after a swipe or a turn. */
  onChange: (index: number) => void;
  width?: number;
  style?: StyleProp<ViewStyle>;
}>;

/** Pages side by side. Each child is one, and the user swipes between them. */
export function Pager({ index, onChange, width = device.window.width, style, children }: Props) {
  const view = useRef<ScrollView>(null);
  const resting = useRef(0);
  const areAllDrawn = useIsIdle();

  useEffect(() => {
    if (index !== resting.current) view.current?.scrollTo({ x: index * width, animated: true });
  }, [index, width]);

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { x } = nativeEvent.contentOffset;
    const page = Math.round(x / width);
    const isAtRest = Math.abs(x - page * width) < 1;
    if (!isAtRest || page === resting.current) return;
    resting.current = page;
    onChange(page);
  }

  return (
    <ScrollView
      ref={view}
      horizontal
      scrollsToTop={false}
      pagingEnabled
      bounces={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={follow}
      onMomentumScrollEnd={follow}
      style={style}
    >
      {Children.map(children, (page, i) => (
        <View aria-hidden={i !== index} style={{ width, height: "100%" }}>
          {areAllDrawn || i === index ? page : null}
        </View>
      ))}
    </ScrollView>
  );
}
