/*
 * Offers up to two follow-ups to a review: making the Pro a favorite of the shift's location and
 * asking them to connect. Ticking a box only records a choice. FINISH sends the ticked ones
 * through sendRest, refreshes and closes, while SKIP THIS STEP closes without sending anything.
 * The busy state of the one action covers both buttons, so the card can't be skipped by its button
 * while something is being sent.
 */
import { type ReactNode, useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { connectionsAnalytics } from "#/analytics/connectionsAnalytics";
import { colors } from "#/domain/constants/colors";
import type { Shift } from "#/domain/records/shift";
import { AvatarPhoto } from "#/shared/people/AvatarPhoto";
import { isSuccess, nothingToAsk } from "#/state/api/call";
import { useAppDispatch } from "#/state/hooks";
import { connect } from "#/state/social/connections/connect";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { CheckBox } from "#/ui/choices/CheckBox";
import { useAct } from "#/ui/hooks/useAct";
import { ChatIconSmall } from "#/ui/icons/actions";
import { FavoritedProIcon } from "#/ui/icons/status";
import { BodyText1, BodyText2, Caption, Header2 } from "#/ui/typography/Typography";
import { Card } from "../shift/Card";
import { proOf } from "../shift/pro";
import { setFavorite } from "./useRating";
import { useSendRest } from "./useSendRest";

/** What there is still to do for this Pro. */
export type Offers = { favorite: boolean; connect: boolean };

type Props = {
  shift: Shift;
  /**
   * Decided by the caller. An option that is false here isn't drawn, so its choice stays unticked
   * and is never sent.
   */
  offers: Offers;
  /**
   * Awaited after a successful sending, so FINISH stays busy until the reload has settled.
   */
  refresh: () => Promise<unknown>;
  onClose: () => void;
};

/**
 * Serves as the name of the card and as its visible heading.
 */
const title = "Would you like to connect?";

/** After a review the Pro can become a favorite of the location, and a connection of the user. */
export function FavoriteAndConnect({ shift, offers, refresh, onClose }: Props) {
  const dispatch = useAppDispatch();
  const sendRest = useSendRest();
  // Both choices start unticked, so nothing is sent that the user didn't tap.
  const [isFavorite, setIsFavorite] = useState(false);
  const [isConnected, setIsConnected] = useState(false);
  // The 0 stands in for a shift without an accepted Pro and keeps the id a number for the calls
  // below.
  const userId = shift.acceptedShiftOfferUserId ?? 0;
  const { connectionRequestFromReviewSent, connectionRequestSent } =
    connectionsAnalytics.analyticsTrack;

  // The event is tracked here, next to the request, so it counts only requests that succeeded. The
  // result is passed on because sendRest has to know how this part ended.
  async function invite() {
    const result = await dispatch(connect(userId));
    if (isSuccess(result)) connectionRequestFromReviewSent(userId);
    return result;
  }

  const finishing = useAct(async () => {
    // Spreading false adds no key, so the object holds just the ticked actions: with only the
    // favorite ticked it is { favorite }, with nothing ticked it is {}. The actions are functions,
    // so building the object sends nothing yet.
    const result = await sendRest({
      ...(isFavorite && {
        favorite: () => dispatch(setFavorite(shift.locationId, userId, true)),
      }),
      ...(isConnected && { connect: invite }),
    });
    // A failure goes back to useAct before the refresh, with the ticks left as they are for
    // another try.
    if (!isSuccess(result)) return result;
    connectionRequestSent(userId, "Shift Review");
    await refresh();
    return nothingToAsk;
  }, onClose);

  return (
    <Card
      name={title}
      onRequestClose={onClose}
      foot={
        <View style={styles.buttons}>
          <KelvoButton
            type="borderedDarkText"
            labelSize={12}
            isDisabled={finishing.isBusy}
            onPress={onClose}
            style={{ flex: 1 }}
          >
            SKIP THIS STEP
          </KelvoButton>
          <KelvoButton
            labelSize={12}
            isLoading={finishing.isBusy}
            onPress={finishing.run}
            style={{ flex: 1 }}
          >
            FINISH
          </KelvoButton>
        </View>
      }
    >
      <Header2 role="heading">{title}</Header2>
      <View style={styles.row}>
        <AvatarPhoto photoUrl={proOf(shift)?.photoUrl} size={35} />
        <BodyText1 dark style={{ flex: 1 }}>
          {"Want to pick up where you left off with "}
          <BodyText1 bold>{shift.acceptedShiftOfferUserFirstName}</BodyText1>?
        </BodyText1>
      </View>
      {offers.favorite ? (
        <Option
          isChecked={isFavorite}
          onChange={setIsFavorite}
          icon={<FavoritedProIcon />}
          label="ADD TO MY FAVORITES"
          text="Favorites see your shifts first."
        />
      ) : null}
      {offers.connect ? (
        <Option
          isChecked={isConnected}
          onChange={setIsConnected}
          icon={<ChatIconSmall color={colors.basil} />}
          label="SEND CONNECTION REQUEST"
          text="Add to your personal network, and keep chat open."
        />
      ) : null}
    </Card>
  );
}

type OptionProps = {
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
  icon: ReactNode;
  label: string;
  text: string;
};

/**
 * The whole row is the press target. The inner CheckBox is disabled and merely shows the state,
 * and a tap reports the opposite of it: an unticked row calls onChange(true). The parent holds the
 * value.
 */
const Option = ({ isChecked, onChange, icon, label, text }: OptionProps) => (
  <Pressable
    role="checkbox"
    aria-checked={isChecked}
    aria-label={label}
    onPress={() => onChange(!isChecked)}
    style={styles.row}
  >
    <CheckBox disabled isChecked={isChecked} />
    {icon}
    <View style={{ flex: 1 }}>
      <Caption color={colors.chalkboard}>{label}</Caption>
      <BodyText2>{text}</BodyText2>
    </View>
  </Pressable>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 10 },
  buttons: { flexDirection: "row", gap: 10, padding: 15 },
});
