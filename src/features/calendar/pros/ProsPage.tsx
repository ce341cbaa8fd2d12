/*
 * Lays out a page with a back bar, a heading, a search field and the children of the caller. It
 * keeps no state: the search text comes in as a prop and edits go out through onSearch, so
 * filtering is up to the caller.
 */
import type { PropsWithChildren, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { NewSerachBar } from "#/ui/inputs/NewSerachBar";
import { Header3 } from "#/ui/typography/Typography";

type Props = PropsWithChildren<{
  title: string;
  /**
   * Drawn in front of the title in the same row; without it the title begins the row.
   */
  icon?: ReactNode;
  onBack: () => void;
  search: string;
  onSearch: (text: string) => void;
  placeholder?: string;
}>;

/** A list of past Pros, or of where they worked, with a search above it. */
export const ProsPage = ({
  title,
  icon,
  onBack,
  search,
  onSearch,
  placeholder,
  children,
}: Props) => (
  <View style={styles.page}>
    <PresentedNavigationBar showBack onPressLeft={onBack} />
    <View style={styles.title}>
      {icon}
      <Header3 role="heading" style={{ flexShrink: 1 }}>
        {title}
      </Header3>
    </View>
    <NewSerachBar text={search} onChangeText={onSearch} placeholder={placeholder} />
    <View style={{ flex: 1 }}>{children}</View>
  </View>
);

/**
 * The page fills its parent, and the children get the height that the bar, title and search leave
 * over.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  title: { flexDirection: "row", alignItems: "center", gap: 10, padding: 16, paddingBottom: 4 },
});
