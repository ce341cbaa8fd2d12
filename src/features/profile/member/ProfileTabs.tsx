import { type ReactNode, useState } from "react";
import { type LayoutChangeEvent, StyleSheet, View } from "react-native";
import { TAB_VIEW_BAR_HEIGHT } from "#/domain/constants/sizes";
import { KelvoTabView } from "#/ui/bars/KelvoTabView";

type Tab = { key: string; title: string };

type Props<T extends Tab> = {
  tabs: readonly T[];
  index: number;
  onIndexChange: (index: number) => void;
  pulsingTab?: T["key"];
  renderTab: (tab: T) => ReactNode;
};

/** The tabs of a profile. They are as high as the shown one, and scroll with the page. */
export function ProfileTabs<T extends Tab>({ tabs, index, renderTab, ...view }: Props<T>) {
  const [heights, setHeights] = useState<Record<string, number>>({});
  const measure = (key: string) => (event: LayoutChangeEvent) => {
    const { height } = event.nativeEvent.layout;
    if (height > 0) setHeights((last) => ({ ...last, [key]: height }));
  };
  const height = heights[tabs[index]?.key ?? ""];
  return (
    <KelvoTabView
      {...view}
      routes={tabs}
      index={index}
      height={height && height + TAB_VIEW_BAR_HEIGHT}
      renderScene={(tab) => (
        <View style={styles.tab} onLayout={measure(tab.key)}>
          {renderTab(tab)}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  // On phones, what lies in a page without a height has none either.
  tab: { position: "absolute", top: 0, left: 0, right: 0 },
});
