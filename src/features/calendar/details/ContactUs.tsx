import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { settings } from "#/platform/build/configuration";
import { textKelvo } from "#/shared/session/textKelvo";
import { FootButton } from "./FootButton";

/** Texts the support about a shift that goes on or is over. */
export function ContactUs() {
  async function contact() {
    const result = await textKelvo({ number: settings.CUSTOMER_SUPPORT_PHONE_NUMBER });
    KelvoAnalytics.track("sentSms", { view: "shiftDetails", result });
  }
  return <FootButton onPress={contact}>CONTACT US</FootButton>;
}
