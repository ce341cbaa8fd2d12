// biome-ignore lint/plugin: here it gets its keys.
import { FlashList, type FlashListProps, type FlashListRef } from "@shopify/flash-list";
import type { Ref } from "react";

type Props<Row> = Omit<FlashListProps<Row>, "maintainVisibleContentPosition"> & {
  ref?: Ref<FlashListRef<Row>>;
  keyExtractor: (row: Row) => string;
};

/**
 * A list that can be longer than the screen. It holds the row in place that is at the top, by its key. The
 * first one always has the same: so people at the top see what arrives there, and whoever reads further down
 * keeps their place.
 */
export const LongList = <Row,>({ keyExtractor, contentContainerStyle, ...props }: Props<Row>) => (
  <FlashList
    {...props}
    keyExtractor={(row, i) => (i === 0 ? "first" : keyExtractor(row))}
    // Below its last row an iPhone's list would take no pull to refresh.
    contentContainerStyle={[{ flexGrow: 1 }, contentContainerStyle]}
  />
);
