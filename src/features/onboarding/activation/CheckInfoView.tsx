/*
 * Shows the worker's postal address in a box below the header it is given, with a button for
 * editing and one for finishing. Finishing creates the payout method if the address is complete,
 * and otherwise leads to the same address form as the edit button.
 */
import { StyleSheet, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import type { User } from "#/domain/records/user";
import type { PayoutFormProps } from "#/shared/payment/PayoutForm";
import { strings } from "#/strings/tableB";
import { EditComponent } from "#/ui/buttons/EditComponent";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { ScrollViewContainer } from "#/ui/keyboard/ScrollViewContainer";
import { BodyText1 } from "#/ui/typography/Typography";

type Props = PayoutFormProps & { me: User | undefined; goToCheckByMailView: () => void };

/** Pay that comes by mail, to the address that is known of the worker. */
export function CheckInfoView({
  header,
  me,
  isSubmitting,
  onCreateMethod,
  goToCheckByMailView,
}: Props) {
  // A user, worker or address that is absent ends in the empty object, so the four parts are
  // undefined and nothing throws.
  const { line1, city, state, zip } = me?.worker?.address ?? {};
  // One absent or empty part is enough to make this false. With a city but no zip the box stays
  // blank rather than showing half an address, and the button asks for the address.
  const hasAddress = Boolean(line1 && city && state && zip);
  return (
    <View style={{ flex: 1 }}>
      <ScrollViewContainer>
        {header}
        <View style={styles.box}>
          <View style={styles.row}>
            <BodyText1 bold>{strings.address}</BodyText1>
            <EditComponent
              name={`${strings.edit} ${strings.address}`}
              onPress={goToCheckByMailView}
            />
          </View>
          <BodyText1 numberOfLines={2}>
            {hasAddress ? `${line1}, ${city}, ${state} ${zip}` : ""}
          </BodyText1>
        </View>
      </ScrollViewContainer>
      <ActionButtonView
        title={strings.done}
        isLoading={isSubmitting}
        onPress={() => (hasAddress ? onCreateMethod({ type: 300 }) : goToCheckByMailView())}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: 8,
    marginHorizontal: 20,
    padding: 16,
    borderWidth: 2,
    borderColor: colors.basil,
    borderRadius: 4,
  },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
});
