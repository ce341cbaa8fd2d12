import { createContext, type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { type HostInstance, ScrollView, type ScrollViewProps, View } from "react-native";
import { isTextField } from "#/platform/inputs/keyboard";
import { Inert } from "#/platform/views/Inert";
import { scrollsSmoothly, tellsDrags } from "#/platform/views/scrolling";

/** The line under a field, and its label. */
const LINE = 8;
const LABEL = 30;

/** A list that opens below the field tells its height here, so that both stay in sight. */
export const RoomBelowField = createContext((_height: number) => {});

export type FieldScroll = {
  scrollToEnd: (animated?: boolean) => void;
  /** For what opens by itself, such as wheels. */
  keepInSight: (view: HostInstance | null) => void;
};

type Props = Omit<ScrollViewProps, "ref"> & {
  ref?: Ref<FieldScroll>;
  /** How much of its lower end lies beneath something else. */
  covered?: number;
  /** For forms: while this one is on its way. What is changed then would be no part of it, and get lost. */
  isInert?: boolean;
};

/** Scrolls so that the field which is typed into stays in sight. */
export function FieldScrollView({
  ref,
  covered = 0,
  isInert,
  keyboardDismissMode,
  contentContainerStyle,
  children,
  ...rest
}: Props) {
  const scrollView = useRef<ScrollView>(null);
  const contentView = useRef<View>(null);
  const focused = useRef<HostInstance | null>(null);
  const [room, setRoom] = useState(0);

  useImperativeHandle(ref, () => ({
    scrollToEnd: (animated) => scrollView.current?.scrollToEnd({ animated }),
    keepInSight(view) {
      focused.current = view;
      keepInSight();
    },
  }));

  async function keepInSight() {
    // A field that gets the focus as it appears can't be measured before it is all there.
    await null;
    // All at one moment, since another call may scroll in between.
    const [field, view, content] = await Promise.all([
      measure(focused.current),
      measure(scrollView.current?.getNativeScrollRef()),
      measure(contentView.current),
    ]);
    if (!field || !view || !content) return;
    const hidden = field.top + field.height + LINE + room - (view.top + view.height - covered);
    // A field taller than the room shows its beginning.
    const distance = Math.min(hidden, field.top - LABEL - view.top);
    if (distance > 0) {
      const y = view.top - content.top + distance;
      scrollView.current?.scrollTo({ y, animated: scrollsSmoothly });
    }
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: when the keyboard comes up, or a list.
  useEffect(() => {
    keepInSight();
  }, [covered, room]);

  const form = (
    <ScrollView
      automaticallyAdjustContentInsets={false}
      // Otherwise the keyboard would hide when the field is scrolled into sight.
      keyboardDismissMode={tellsDrags ? keyboardDismissMode : "none"}
      {...rest}
      ref={scrollView}
      contentContainerStyle={{ flexGrow: 1 }}
      onLayout={keepInSight}
      onContentSizeChange={keepInSight}
    >
      <View
        ref={contentView}
        style={contentContainerStyle}
        onFocus={({ target }) => {
          // A button would move away from under the press.
          if (!isTextField(target)) return;
          focused.current = target as HostInstance;
          keepInSight();
        }}
        onBlur={() => {
          focused.current = null;
        }}
      >
        <RoomBelowField value={setRoom}>{children}</RoomBelowField>
      </View>
      {/* At the end of a page a list would have no place to go to. */}
      <View style={{ height: room }} />
    </ScrollView>
  );
  if (isInert === undefined) return form;
  return (
    <View style={{ flex: 1 }}>
      <Inert isInert={isInert}>{form}</Inert>
    </View>
  );
}

const measure = (view: HostInstance | null | undefined) =>
  new Promise<{ top: number; height: number } | null>((done) => {
    // A browser gives a field the focus before it can be measured.
    if (view?.measureInWindow)
      view.measureInWindow((_left, top, _width, height) => done({ top, height }));
    else done(null);
  });
