import { BlurTargetView, BlurView } from "expo-blur";
import { type PropsWithChildren, useRef } from "react";
import { StyleSheet, type View } from "react-native";

type Props = PropsWithChildren<{ isBlurred: boolean }>;

/** Fills its parent, and goes dark and out of focus when something lies above it. */
export function Blurrable({ isBlurred, children }: Props) {
  const content = useRef<View>(null);
  return (
    <>
      <BlurTargetView ref={content} style={StyleSheet.absoluteFill}>
        {children}
      </BlurTargetView>
      {isBlurred ? (
        <BlurView
          blurTarget={content}
          blurMethod="dimezisBlurView"
          intensity={20}
          tint="dark"
          style={StyleSheet.absoluteFill}
        />
      ) : null}
    </>
  );
}
