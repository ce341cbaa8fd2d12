/*
 * Draws one Pro as a row that opens their profile, with a heart to add or remove them as a
 * favorite. The heart keeps no state of its own: a tap sends the change, then the past Pros are
 * loaded again and the new state comes back through the props. A blocked Pro is dimmed and labeled
 * and has no heart.
 */
import { Pressable, StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { getFullName } from "#/domain/getFullName";
import type { PastPro } from "#/domain/records/booking";
import { push } from "#/navigation/navigation";
import { isSuccess } from "#/state/api/call";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch } from "#/state/hooks";
import { AsyncImage } from "#/ui/display/AsyncImage";
import { useAct } from "#/ui/hooks/useAct";
import { LikeIcon, UnLikeIcon } from "#/ui/icons/ratings";
import { BodyText1, BodyText2 } from "#/ui/typography/Typography";
import { setFavorite } from "../reviews/useRating";

type Props = {
  locationId: number;
  /**
   * Despite the name, the Pro need not be a favorite; the relationships tell.
   */
  favorite: PastPro;
  /** Undefined while nobody knows. */
  blacklisted?: boolean;
};

/** A Pro who has worked at a location. The heart makes them its favorite. */
export function ProsCell({ locationId, favorite: pro, blacklisted }: Props) {
  const dispatch = useAppDispatch();
  const { userId } = pro;
  // Missing relationships count as not being a favorite.
  const isFavorite = Boolean(pro.relationships?.FAVORITE);
  const name = getFullName(pro);
  const changing = useAct(
    async () => {
      const result = await dispatch(setFavorite(locationId, userId, !isFavorite));
      // Without this reload the heart would keep its old state after a successful change.
      if (isSuccess(result)) await dispatch(BusinessActions.getMyPastPros(locationId));
      // Returns the outcome of the change itself, so a failed reload doesn't count as a failed
      // change.
      return result;
    },
    () => {},
  );
  // The heart needs exactly false. While the block is unknown, neither the heart nor the label
  // shows, so nobody is made a favorite before it is clear whether they are blocked.
  return (
    <View style={[styles.row, blacklisted && { opacity: 0.5 }]}>
      <Pressable
        role="button"
        accessibilityLabel={name}
        onPress={() => push("KelvoProfile", { userId })}
        style={({ pressed }) => [styles.pro, pressed && { opacity: 0.6 }]}
      >
        <AsyncImage source={{ uri: pro.photoUrl }} size={36} />
        <BodyText1 dark style={{ flexShrink: 1 }}>
          {name}
        </BodyText1>
      </Pressable>
      {blacklisted ? <BodyText2>Blocked</BodyText2> : null}
      {blacklisted === false ? (
        <Pressable
          role="checkbox"
          aria-checked={isFavorite}
          aria-busy={changing.isBusy}
          accessibilityLabel={`Favorite: ${name}`}
          hitSlop={12}
          onPress={changing.run}
          style={changing.isBusy && { opacity: 0.4 }}
        >
          {isFavorite ? <UnLikeIcon tintColor={colors.pomodoro} /> : <LikeIcon />}
        </Pressable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", minHeight: 80, paddingHorizontal: 16 },
  pro: { flex: 1, flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 12 },
});
