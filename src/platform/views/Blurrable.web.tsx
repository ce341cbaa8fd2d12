import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";

type Props = PropsWithChildren<{ isBlurred: boolean }>;

/** Fills its parent, and goes dark and out of focus when something lies above it. */
export const Blurrable = ({ isBlurred, children }: Props) => (
  <>
    <View style={StyleSheet.absoluteFill}>{children}</View>
    {isBlurred ? <View style={[StyleSheet.absoluteFill, blur as object]} /> : null}
  </>
);

const blur = { backgroundColor: "rgba(25, 25, 25, 0.5)", backdropFilter: "blur(5px)" };
