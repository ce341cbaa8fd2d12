import { getReferralCopy } from "#/domain/profile/references";
import type { UserReference } from "#/domain/records/user";
import { device } from "#/platform/device/device";
import { type SmsResult, sms } from "#/platform/links/sms";
import { strings } from "#/strings/tableA";
import { tellUnsentText } from "#/ui/dialogs/notify";
import type { News } from "#/ui/dialogs/options";
import { useIsOpen } from "#/ui/hooks/useIsOpen";

const LEAVING_TAKES_MS = 200;

/**
 * Has the worker text somebody the link to the survey, also if they have left the form meanwhile. Android
 * never tells what became of the message, so there the form leaves first.
 */
export function useTextReference(
  goBack: () => void,
  onText: (result: SmsResult, reference: UserReference) => void,
) {
  const isOpen = useIsOpen();
  const leave = () => {
    if (isOpen.current) goBack();
  };

  function text(reference: UserReference) {
    const isAndroid = device.os === "android";
    if (isAndroid) leave();
    setTimeout(async () => {
      const result = await sms(reference.phone, getReferralCopy(reference));
      onText(result, reference);
      if (!isAndroid) leave();
      if (result === "notSupported") tellUnsentText();
    }, LEAVING_TAKES_MS);
  }

  return (reference: UserReference): News => ({
    title: strings.text_your_reference,
    subTitle: strings.on_the_next_screen,
    negativeText: strings.continue,
    onPressNegative: () => text(reference),
  });
}
