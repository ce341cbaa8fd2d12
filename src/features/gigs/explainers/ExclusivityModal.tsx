/*
 * Fills the Explainer sheet with a picture, a title and a paragraph on why an offer is exclusive.
 * One flag chooses all three together, and without it the texts are those for returning Pros, so
 * the caller must know that one of the two reasons applies.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { strings } from "#/strings/tableA";
import { FavoritedProIcon, ReturningProIcon } from "#/ui/icons/status";
import { BodyText1, Header2 } from "#/ui/typography/Typography";
import { Explainer, type ExplainerProps } from "./Explainer";

type Props = ExplainerProps & { isProFavorited: boolean };

/** Tells the Pro why they see an exclusive offer: they are a favorite there, or have worked there. */
export function ExclusivityModal({ isProFavorited, ...sheet }: Props) {
  // The capital matters: JSX would take a lowercase name for a built-in element instead of this
  // variable.
  const Picture = isProFavorited ? FavoritedProIcon : ReturningProIcon;
  const title = isProFavorited
    ? strings.this_offer_is_exclusive_for_favorites
    : strings.this_offer_is_exclusive_for_returning_pros;
  // The viewBox has to change with the picture, as one is drawn on 12 by 11 and the other on 14 by
  // 13, though both appear at 42 by 39.
  return (
    <Explainer name={title} {...sheet}>
      <View style={styles.picture}>
        <Picture width={42} height={39} viewBox={isProFavorited ? "0 0 12 11" : "0 0 14 13"} />
      </View>
      <Header2 role="heading" style={styles.title}>
        {title}
      </Header2>
      <BodyText1 style={{ textAlign: "center" }}>
        {isProFavorited
          ? strings.onsite_contacts_can_favorite
          : strings.onsite_contacts_can_select_returning_pros}
      </BodyText1>
    </Explainer>
  );
}

const styles = StyleSheet.create({
  picture: {
    alignSelf: "center",
    width: 85,
    height: 85,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 10,
    backgroundColor: colors.spritz,
  },
  title: { marginVertical: 16, textAlign: "center" },
});
