import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { BodyText2, Caption } from "../typography/Typography";

/** A block of the details of a gig or a job. Without a text or content it takes no room. */
export function DetailSection({
  title,
  titleColor = colors.steel,
  text,
  children,
}: {
  title?: string;
  titleColor?: string;
  text?: string | null;
  children?: ReactNode;
}) {
  if (!text && !children) return null;
  return (
    <View style={styles.section}>
      {title ? (
        <Caption color={titleColor} style={{ marginBottom: 6 }}>
          {title}
        </Caption>
      ) : null}
      {text ? <BodyText2 dark>{text}</BodyText2> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    padding: 17,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
    backgroundColor: colors.white,
  },
});
