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

/** Those that are out of use can't be chosen anywhere. */
export const useActiveBillingAccounts = () =>
  useBusinessState(({ billingAccounts }) => billingAccounts).filter(
    ({ active }) => active !== false,
  );

/** Which account pays. */
export function BillingAccountField({ account, load, onChoose }: Props) {
  const accounts = useActiveBillingAccounts();
  const isEmpty = !load.isFirst && accounts.length === 0;
  const [isChoosing, setIsChoosing] = useState(false);
  // A list that turns out empty closes, and must not open by itself once there is one.
  if (isChoosing && isEmpty) setIsChoosing(false);
  if (load.error) return <TryAgain {...load} />;
  return (
    <View style={{ marginTop: 26, marginHorizontal: 20 }}>
      <SelectionCell
        small
        title="BILLING ACCOUNT"
        placeholder="BILLING ACCOUNT"
        text={account?.name}
        onPress={() => setIsChoosing(true)}
      />
      {isEmpty ? <BodyText2>There is no billing account yet. Please contact us.</BodyText2> : null}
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
