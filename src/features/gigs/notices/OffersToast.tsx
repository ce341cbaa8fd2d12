import { useIsFocused } from "@react-navigation/native";
import { useWorkerState } from "#/state/hooks";
import { MissingTools } from "./MissingTools";
import { SignDocuments } from "./SignDocuments";
import { WaitlistToast } from "./WaitlistToast";

type Props = { checkEquipment?: boolean };

/** The one notice of a screen with gigs: what the worker has just done, or has to do first. */
export function OffersToast({ checkEquipment = false }: Props) {
  const gigId = useWorkerState(({ navigation }) => navigation.waitlistedGigId);
  const me = useWorkerState((state) => state.me);
  const isInFront = useIsFocused();
  if (gigId !== null) return isInFront ? <WaitlistToast key={gigId} gigId={gigId} /> : null;
  if (me.w9Verified) return checkEquipment ? <MissingTools /> : null;
  // Whoever applies for a full-time job signs only once they are approved.
  const isApplicant = me.fthEligibility && !me.approved;
  return me.w9Verified === null || isApplicant ? null : <SignDocuments />;
}
