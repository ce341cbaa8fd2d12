// biome-ignore lint/plugin: it opens at its end, and older rows come above the first.
import { FlashList, type FlashListRef } from "@shopify/flash-list";
import { type ReactElement, useEffect, useMemo, useRef } from "react";
import { View } from "react-native";
import { addDateTimeStamp } from "#/domain/chat/messages";
import type { ChatMessageRow } from "#/domain/records/chat";
import { tellsDrags } from "#/platform/views/scrolling";
import { useSharedState } from "#/state/hooks";
import { useKeyboardHeight } from "#/state/keyboardHeight";
import { refreshControl } from "#/ui/display/refreshControl";
import { ChatChannelRow } from "./ChatChannelRow";

type Row = ReturnType<typeof addDateTimeStamp>[number];

type Props = {
  rows: readonly ChatMessageRow[];
  header: ReactElement;
  loadOlder: () => Promise<unknown>;
};

const place = { startRenderingFromBottom: true, autoscrollToBottomThreshold: 0.2 };

/** Opens at its end. Pulled down, it brings older messages, and the reader's place stays. */
export function MessageList({ rows, header, loadOlder }: Props) {
  const list = useRef<FlashListRef<Row>>(null);
  const shown = useMemo(() => addDateTimeStamp(rows), [rows]);

  // Who has written wants to see it. A message from the partner moves nobody who reads further up.
  const [newest] = rows;
  const ownNewest = useSharedState(({ me }) => newest?.authorId === String(me.id) && newest.sid);
  useEffect(() => {
    if (ownNewest) list.current?.scrollToEnd({ animated: false });
  }, [ownNewest]);

  const isKeyboardUp = useKeyboardHeight() > 0;
  const stayAtEnd = () => isKeyboardUp && list.current?.scrollToEnd({ animated: false });

  return (
    // The keyboard takes its room little by little.
    <View role="log" style={{ flex: 1 }} onLayout={stayAtEnd}>
      <FlashList
        ref={list}
        data={shown}
        // What was at the top keeps its place when older ones come above it.
        keyExtractor={({ row }) => row.sid}
        renderItem={renderRow}
        maintainVisibleContentPosition={place}
        // Androids can miss the end when the heights of the rows come late.
        onLoad={() => list.current?.scrollToEnd({ animated: false })}
        ListHeaderComponent={header}
        refreshControl={refreshControl(loadOlder)}
        // Otherwise the keyboard would hide when the list scrolls to its end for it.
        keyboardDismissMode={tellsDrags ? "on-drag" : "none"}
        keyboardShouldPersistTaps="handled"
      />
    </View>
  );
}

const renderRow = ({ item }: { item: Row }) => <ChatChannelRow {...item} />;
