/*
 * Shows the chosen billing account and opens a picker to change it. The accounts come from the
 * store, while the parent owns both the choice and the loading, so this component keeps no more
 * than whether the picker is open.
 */
import { useState } from "react";
import { View } from "react-native";
import type { BillingAccount } from "#/domain/records/organization";
import { useBusinessState } from "#/state/hooks";
import { TryAgain } from "#/ui/display/TryAgain";
import { ChooseWidget } from "#/ui/inputs/choose/ChooseWidget";
import { SelectionCell } from "#/ui/inputs/SelectionCell";
import { BodyText2 } from "#/ui/typography/Typography";

type Props = {
  account?: BillingAccount;
  /** How the accounts were asked for. */
  load: { isFirst: boolean; error?: string; reload: () => Promise<unknown> };
  onChoose: (account: BillingAccount | undefined) => void;
};

/** Which account pays. Those that are out of use never show in the payments, so none can be chosen. */
export function BillingAccountField({ account, load, onChoose }: Props) {
  // Only an explicit false drops an account; one whose active flag is missing stays on offer.
  const accounts = useBusinessState(({ billingAccounts }) => billingAccounts).filter(
    ({ active }) => active !== false,
  );
  const [isChoosing, setIsChoosing] = useState(false);
  // A failed load replaces the whole field, picker included. This return has to stay below the
  // hooks, which must run on every render.
  if (load.error) return <TryAgain {...load} />;
  return (
    <View style={{ marginHorizontal: 20 }}>
      <SelectionCell
        small
        title="BILLING ACCOUNT"
        placeholder="BILLING ACCOUNT"
        text={account?.name}
        onPress={() => setIsChoosing(true)}
      />
      {!load.isFirst && accounts.length === 0 ? (
        <BodyText2>There is no billing account yet. Please contact us.</BodyText2>
      ) : null}
      <ChooseWidget
        visible={isChoosing}
        title="SELECT A BILLING ACCOUNT"
        values={accounts}
        value={account}
        onRequestClose={(chosen) => {
          setIsChoosing(false);
          onChoose(chosen);
        }}
      />
    </View>
  );
}
