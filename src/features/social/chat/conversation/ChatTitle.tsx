/*
 * Fills the middle of the chat's navigation bar with the partner's name and, below it, how many
 * gigs or shifts the two share. The name calls the handler from the props, while the count leads
 * to the list of the shared work. Both come from the store, so they fill in as the data arrives.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { countShared } from "#/domain/chat/sharedShifts";
import { colors } from "#/domain/constants/colors";
import { getFullName } from "#/domain/getFullName";
import { navigate } from "#/navigation/navigation";
import { isProApp } from "#/platform/build/client";
import { useSharedState } from "#/state/hooks";
import { strings } from "#/strings/tableB";
import { useNow } from "#/ui/hooks/useNow";
import { SmallRightArrow } from "#/ui/icons/arrows";
import { BodyText1, BodyText2 } from "#/ui/typography/Typography";
import { useReceiverGigsOrShifts } from "../shifts/useReceiverGigsOrShifts";

/**
 * Shared by the texts in the bar: one line each, and growing with the system's font size only up
 * to 1.2 times, because the bar offers little height.
 */
const inBar = { maxFontSizeMultiplier: 1.2, numberOfLines: 1 };

type Props = { partnerId: string; onPress: () => void };

/** With whom the user writes, and what the two have to do with each other. */
export function ChatTitle({ partnerId, onPress }: Props) {
  const partner = useSharedState(({ user }) => user.users[partnerId]);
  // The time is an input too, as shared work moves from coming up to past while the chat is open.
  const { count, isAhead } = countShared(useReceiverGigsOrShifts(partnerId), useNow("minute"));
  // The Pro app speaks of gigs, the other one of shifts. A count of 1 takes the first word and 3
  // the second; at 0 the whole line is left out.
  const [one, many] = isProApp ? [strings.gig, strings.gigs] : [strings.shift, strings.shifts];
  return (
    <View style={styles.title}>
      <Pressable accessibilityRole="link" onPress={onPress}>
        <BodyText1 role="heading" bold {...inBar}>
          {getFullName(partner)}
        </BodyText1>
      </Pressable>
      {count > 0 ? (
        <Pressable
          accessibilityRole="link"
          hitSlop={{ bottom: 10, left: 20, right: 20 }}
          onPress={() => navigate("ProfileShiftList", { receiverUserId: partnerId })}
          style={styles.shared}
        >
          <BodyText2 {...inBar}>
            <BodyText2 bold>{`${count} ${count === 1 ? one : many}`}</BodyText2>
            {` ${isAhead ? strings.coming_up : strings.in_the_past}`}
          </BodyText2>
          <SmallRightArrow tintColor={colors.steel} />
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { alignItems: "center", paddingVertical: 3 },
  shared: { flexDirection: "row", alignItems: "center", gap: 5 },
});
