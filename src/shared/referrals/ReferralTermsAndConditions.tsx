/*
 * Draws the sheet that tells a worker the referral terms. The two amounts and the reward type in
 * the restaurant paragraph come from useReferralRewards, so they follow the experiments in the
 * store, while the paragraph about Pros takes no figures. The sheet's own close request and the
 * button in its foot both end in onRequestClose, so the parent decides when it goes.
 */
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import { workAnalytics } from "#/analytics/workAnalytics";
import { strings } from "#/strings/tableB";
import { ActionButtonView } from "#/ui/keyboard/ActionButtonView";
import { SectionHeader } from "#/ui/lists/SectionHeader";
import { Sheet } from "#/ui/modals/Sheet";
import { BodyText2 } from "#/ui/typography/Typography";
import { useReferralRewards } from "./useReferralRewards";

/** What a worker gets for a referral, and when. Draw it while it is open. */
export function ReferralTermsAndConditions({ onRequestClose }: { onRequestClose: () => void }) {
  const rewards = useReferralRewards();
  // The empty dependency list counts the view once per mount, not again when the rewards change
  // and the sheet renders anew.
  useEffect(() => {
    workAnalytics.referralTermsAndConditionsDidLoad();
  }, []);
  return (
    <Sheet
      name={strings.terms_and_conditions}
      onRequestClose={onRequestClose}
      foot={<ActionButtonView fixed title={strings.got_it_action} onPress={onRequestClose} />}
    >
      <SectionHeader title={strings.terms_and_conditions} />
      <BodyText2>{strings.general_referral_terms}</BodyText2>
      <BodyText2 bold style={styles.heading}>
        {strings.referring_restaurants}
      </BodyText2>
      <BodyText2>
        {strings.pro_app_restaurant_referral_terms(
          rewards.P2CReferralRewardValue,
          rewards.P2CReferrerRewardValue,
          rewards.P2CReferralRewardType,
        )}
      </BodyText2>
      <BodyText2 bold style={styles.heading}>
        {strings.referring_pros}
      </BodyText2>
      <BodyText2>{strings.pro_app_pro_referral_terms}</BodyText2>
    </Sheet>
  );
}

const styles = StyleSheet.create({ heading: { marginTop: 20, marginBottom: 4 } });
