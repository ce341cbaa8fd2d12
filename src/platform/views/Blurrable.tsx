import { BlurTargetView, BlurView, type BlurViewProps } from "expo-blur";
import { type PropsWithChildren, useRef } from "react";
import { Platform, StyleSheet, type View } from "react-native";
import { device } from "../device/device";

type Props = PropsWithChildren<{ isBlurred: boolean }>;

/**
 * Before Android 12 a blur holds up each frame, also with "dimezisBlurViewSdk31Plus". There the app only goes
 * dark, and more so.
 */
const look: BlurViewProps =
  device.os === "android" && Number(Platform.Version) < 31
    ? { blurMethod: "none", intensity: 72 }
    : { blurMethod: "dimezisBlurView", intensity: 20 };

/** Fills its parent, and goes dark and out of focus when something lies above it. */
export function Blurrable({ isBlurred, children }: Props) {
  const content = useRef<View>(null);
  return (
    <>
      <BlurTargetView ref={content} style={StyleSheet.absoluteFill}>
        {children}
      </BlurTargetView>
      {isBlurred ? (
        <BlurView {...look} blurTarget={content} tint="dark" style={StyleSheet.absoluteFill} />
      ) : null}
    </>
  );
}
