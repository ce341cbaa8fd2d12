import { useEffect, useState } from "react";
import { View } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { withoutPeople } from "#/analytics/withoutPeople";
import { isHeldBy } from "#/domain/shifts/actions";
import { navigate } from "#/navigation/navigation";
import { useScreen } from "#/navigation/useScreen";
import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch, useBusinessState } from "#/state/hooks";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { useFreshRecord } from "#/ui/hooks/useFreshRecord";
import { AcceptedUserCardView } from "./AcceptedUserCardView";
import { ChangeRequestForm } from "./ChangeRequestForm";
import { EditForm } from "./EditForm";
import { useNewDay } from "./useNewDay";

/** Changes a shift. Once a Pro holds it, the business can only ask for a change. */
export function EditShiftRequestScene() {
  const { params, goBack, isOnTop } = useScreen("EditShift");
  const dispatch = useAppDispatch();
  const held = useBusinessState(({ gigs }) => gigs.byId[params.gig.id]);
  const gig = held && !("isFake" in held) ? held : params.gig;
  const { id, organizationId } = params.gig;
  useFreshRecord(() => dispatch(BusinessActions.getGig(organizationId, id)), id);
  /**
   * What the request for a change begins with, or null where the shift itself is changed. The form stays what it
   * was opened as, also when a Pro comes or goes: nobody loses what they are writing.
   */
  const [draft, setDraft] = useState(isHeldBy(gig, null) ? "" : null);
  const { location, roleName = gig.roleName ?? "" } = params;
  const offer = typeof gig.acceptedShiftOffer === "object" ? gig.acceptedShiftOffer : null;

  // biome-ignore lint/correctness/useExhaustiveDependencies: once.
  useEffect(() => {
    KelvoAnalytics.screen("editShift", {
      shiftId: gig.id,
      shift: withoutPeople(gig),
      role: roleName,
      locationId: gig.locationId,
    });
  }, []);

  const showNewDay = useNewDay();
  function leave() {
    // A push may have opened another shift above, which stays.
    if (!isOnTop()) goBack();
    else if (!showNewDay()) navigate("Calendar");
  }

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="EDIT SHIFT" showBack onPressLeft={goBack} />
      <AcceptedUserCardView {...{ gig, location, roleName }} user={offer?.user} />
      {draft === null ? (
        <EditForm gig={gig} location={location} onDone={leave} onTaken={setDraft} />
      ) : (
        <ChangeRequestForm
          gig={gig}
          draft={draft}
          firstName={offer?.user?.firstName ?? gig.acceptedShiftOfferUserFirstName ?? ""}
          onDone={leave}
        />
      )}
    </View>
  );
}
