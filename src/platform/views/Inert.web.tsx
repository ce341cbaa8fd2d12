import { type PropsWithChildren, useLayoutEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";

type Props = PropsWithChildren<{ isInert: boolean }>;

/** Fills its parent. While inert, its content takes no presses, has no focus and isn't read aloud. */
export function Inert({ isInert, children }: Props) {
  const view = useRef<View>(null);
  useLayoutEffect(() => {
    (view.current as unknown as HTMLElement).inert = isInert;
  }, [isInert]);
  return (
    <View ref={view} style={StyleSheet.absoluteFill} pointerEvents="box-none">
      {children}
    </View>
  );
}
