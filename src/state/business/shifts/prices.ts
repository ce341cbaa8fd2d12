import type { CancellationFee, W2Pricing } from "#/domain/records/booking";
import type { Shift } from "#/domain/records/shift";
import { type About, freshAnswersAbout } from "../../answers";
import type { Call } from "../../api/call";
import { path } from "../../api/path";
import { request } from "../../api/request";
import { SharedApi } from "../../api/SharedApi";

type PriceAnswer = {
  /** A pricing type. */
  type: number;
  booking_rate?: number | null;
  bookingRate?: number | null;
  booking_fee?: number | null;
};

/** In cents per hour. */
export type ShiftPrice = ReturnType<typeof readShiftPrice>;

/** The servers write the rate in two ways. Without one there is no price. */
export const readShiftPrice = ({ type, booking_rate, bookingRate, booking_fee }: PriceAnswer) => ({
  type,
  bookingRate: bookingRate ?? booking_rate ?? null,
  bookingFee: booking_fee ?? 0,
});

type PricedShift = Pick<Shift, "role" | "startsAt" | "endsAt">;

/** Where `w2Pricing` keeps the prices of a shift. */
export const aboutW2Shift = (locationId: number, { role, startsAt, endsAt }: PricedShift) =>
  [locationId, role, startsAt, endsAt].join(" ");

export const PriceActions = {
  /** Read the answer with `readShiftPrice`. */
  getShiftPrice: request(
    "GET_SHIFT_PRICE",
    (
      locationId: number,
      query: { role: number; startsAt: string; recurrence?: true },
    ): Call<PriceAnswer> => ({ endpoint: path`locations/${locationId}/pricing/shift`, query }),
  ),

  getCancellationFee: request(
    "GET_CANCELLATION_FEE",
    (locationId: number, shiftId: number, recurrence?: true): Call<CancellationFee> => ({
      endpoint: path`locations/${locationId}/pricing/shift/${shiftId}/cancellation`,
      query: { recurrence },
    }),
  ),

  /** For the locations whose Pros are employees. */
  getW2Pricing: SharedApi.get(
    "GET_LOCATION_W2_PRICING",
    (locationId: number, shift: PricedShift): Call<W2Pricing, About> => ({
      endpoint: path`locations/${locationId}/w2_pricing`,
      query: { startsAt: shift.startsAt, endsAt: shift.endsAt, role: shift.role },
      payload: { about: aboutW2Shift(locationId, shift) },
    }),
  ),
};

export const w2Pricing = freshAnswersAbout(PriceActions.getW2Pricing);
