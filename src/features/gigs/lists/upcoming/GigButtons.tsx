import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { workAnalytics } from "#/analytics/workAnalytics";
import type { Location } from "#/domain/records/organization";
import type { Shift } from "#/domain/records/shift";
import { canCancel, canClockIn, canConfirm } from "#/domain/shifts/actions";
import { canContact } from "#/domain/shifts/contact";
import { colorsFor } from "#/domain/shifts/status";
import { OnsiteContactModal } from "#/shared/shifts/OnsiteContactModal";
import { isSuccess } from "#/state/api/call";
import { strings } from "#/strings/tableA";
import { KelvoButton } from "#/ui/buttons/KelvoButton";
import { tellFailure } from "#/ui/dialogs/notify";
import { useBusy } from "#/ui/hooks/useBusy";
import { useByClock } from "#/ui/hooks/useNow";
import { EnterStartCodeButton } from "../../clock/codes/EnterStartCodeButton";
import { StartGigButton } from "../../clock/start/StartGigButton";
import { useGigDeeds } from "../../deeds/useGigDeeds";
import { CancelGigButton } from "./CancelGigButton";

type Props = { gig: Shift; location?: Location };

/** What the worker can do about the gig right now. */
export function GigButtons({ gig, location }: Props) {
  const backgroundColor = useByClock((now) => colorsFor(gig, now));
  const isStartable = useByClock((now) => canClockIn(gig, now));
  const isConfirmable = useByClock((now) => canConfirm(gig, now));
  const hasContact = useByClock((now) => canContact(gig, now));
  const isCancelable = useByClock((now) => canCancel(gig, now));
  const [isContactOpen, setIsContactOpen] = useState(false);
  const { busy, run } = useBusy<"confirm" | "cancel">();
  const deeds = useGigDeeds(gig);

  async function confirm() {
    const outcome = await deeds.confirm();
    if (outcome && !isSuccess(outcome)) tellFailure(outcome);
  }

  function contact() {
    workAnalytics.onOnsiteContactModalView(gig.id);
    setIsContactOpen(true);
  }

  const common = { style: styles.button, labelSize: 12, isDisabled: busy !== null } as const;
  const filled = { ...common, style: [styles.button, { backgroundColor }] };
  return (
    <View style={styles.buttons}>
      {gig.clockedInAt ? null : (
        <StartGigButton
          {...filled}
          gig={gig}
          style={[filled.style, !isStartable && { opacity: 0.3 }]}
        />
      )}
      <EnterStartCodeButton {...filled} gig={gig} />
      {isConfirmable ? (
        <KelvoButton
          {...filled}
          isLoading={busy === "confirm"}
          onPress={() => run("confirm", confirm)}
        >
          {strings.confirm}
        </KelvoButton>
      ) : null}
      {hasContact ? (
        <KelvoButton {...common} type="borderedDarkText" onPress={contact}>
          {strings.reach_onsite_contact}
        </KelvoButton>
      ) : null}
      {isCancelable ? (
        <CancelGigButton
          {...common}
          gig={gig}
          location={location}
          isLoading={busy === "cancel"}
          run={(act) => run("cancel", act)}
        />
      ) : null}
      {isContactOpen ? (
        <OnsiteContactModal isModal gig={gig} onClose={() => setIsContactOpen(false)} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: 10, paddingTop: 6, paddingBottom: 16, paddingHorizontal: 20 },
  button: { minHeight: 40, borderRadius: 3 },
});
