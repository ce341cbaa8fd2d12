/*
 * A press on the button opens a question, and only a yes there calls onCancel, which the parent
 * supplies along with isLoading. The component itself sends nothing to the servers: it holds
 * whether the question is open and reports the steps to analytics.
 */
import { useIsFocused } from "@react-navigation/native";
import { useState } from "react";
import { workAnalytics } from "#/analytics/workAnalytics";
import type { Location } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import { strings } from "#/strings/tableA";
import { CancelGigModal } from "../modals/CancelGigModal";
import { KelvoActionView } from "./KelvoActionView";

type Props = {
  gig: Shift;
  location?: Location;
  roleName?: string;
  isLoading: boolean;
  onCancel: () => void;
};

/** The worker is asked whether they are sure before they give a gig back. */
export function CancelGig({ gig, location, roleName, isLoading, onCancel }: Props) {
  const [isAsking, setIsAsking] = useState(false);
  // A push can open another gig above this one.
  const isInFront = useIsFocused();
  // Shared by the press and the return from the policy, so one visit to the question can be
  // reported more than once.
  const report = () =>
    workAnalytics.gigDetailsOnGenericUnacceptOfferModal(gig.id, gig.acceptedShiftOfferId);
  return (
    <>
      <KelvoActionView
        gig={gig}
        title={strings.cancel_gig}
        isLoading={isLoading}
        onPress={() => {
          setIsAsking(true);
          report();
        }}
      />
      <CancelGigModal
        visible={isAsking && isInFront}
        gig={gig}
        location={location}
        roleName={roleName}
        onReturnFromPolicy={report}
        onRequestClose={() => {
          setIsAsking(false);
          workAnalytics.gigDetailsOnIgnoreCancelGig(gig.id);
        }}
        onCancel={() => {
          // Closed here directly and not through onRequestClose, which would report the
          // cancellation as ignored.
          setIsAsking(false);
          onCancel();
        }}
      />
    </>
  );
}
