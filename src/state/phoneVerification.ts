import type { Call } from "./api/call";
import { SharedApi } from "./api/SharedApi";

/** A code goes to the phone by text message, and the user types it back. */
export const PhoneVerificationActions = {
  addPhoneForVerification: SharedApi.post("ADD_PHONE_FOR_PHONE_VERIFICATION", (phone: string) => ({
    endpoint: "me/phone/new",
    body: { phone },
  })),

  verifyPhone: SharedApi.post(
    "VERIFY_PHONE",
    (
      phone: string,
      code: string,
    ): Call<{ phone?: string | null; phoneVerified?: boolean | null }> => ({
      endpoint: "me/phone/verify",
      body: { phone, code },
    }),
  ),

  /** Texts the signed-in user a link to the app for Pros. */
  sendMeCorvaneLink: SharedApi.post("SEND_ME_CORVANE_LINK", () => ({
    endpoint: "me/send_corvane_sms",
  })),
};
