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
import { getWindows } from "#/ui/windows/windows";
import { AcceptedUserCardView } from "./AcceptedUserCardView";
import { ChangeRequestForm } from "./ChangeRequestForm";
import { EditForm } from "./EditForm";

/** Changes a shift. Once a Pro holds it, the business can only ask for a change. */
export function EditShiftRequestScene() {
  const { params, goBack, isOnTop } = useScreen("EditShift");
  const dispatch = useAppDispatch();
  const held = useBusinessState(({ gigs }) => gigs.byId[params.gig.id]);
  const gig = held && !("isFake" in held) ? held : params.gig;
  const { id, organizationId } = params.gig;
  const { isFirst } = useFreshRecord(
    () => dispatch(BusinessActions.getGig(organizationId, id)),
    id,
  );
  /**
   * Whether a Pro is asked for the change. The form stays what it was opened as, also when a Pro comes or goes:
   * nobody loses what they are writing.
   */
  const [isRequest, setIsRequest] = useState(isHeldBy(gig, null));
  const [memo, typeMemo] = useState<string>();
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

  // The calendar may not have known yet that a Pro holds it. Nobody has written much by now.
  // biome-ignore lint/correctness/useExhaustiveDependencies: with the first answer only.
  useEffect(() => {
    if (!isFirst && isHeldBy(gig, null) && getWindows().size === 0) setIsRequest(true);
  }, [isFirst]);

  // A push may have opened another shift above, which stays.
  const leave = () => (isOnTop() ? navigate("Calendar") : goBack());

  return (
    <View style={{ flex: 1 }}>
      <PresentedNavigationBar title="EDIT SHIFT" showBack onPressLeft={goBack} />
      <AcceptedUserCardView {...{ gig, location, roleName }} user={offer?.user} />
      {isRequest ? (
        <ChangeRequestForm
          gig={gig}
          draft={memo ?? ""}
          firstName={offer?.user?.firstName ?? gig.acceptedShiftOfferUserFirstName ?? ""}
          onDone={leave}
        />
      ) : (
        <EditForm
          gig={gig}
          location={location}
          typedMemo={memo}
          typeMemo={typeMemo}
          onDone={leave}
          onTaken={() => setIsRequest(true)}
        />
      )}
    </View>
  );
}
