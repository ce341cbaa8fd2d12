/** The type tables: the vocabulary that the servers and both apps share. */

export type Role = { value: number; name: string; code: string; displayType?: string | null };
/**
 * Matched by `id`, where `Role` goes by `value`; the `position` of a work history item holds such
 * an id.
 */
export type ExternalRole = { id: number; name: string };
export type PaymentMethodType = { value: number };
export type PaymentMethodStatus = { value: number };
export type Region = { id: number; name: string; description?: string | null };
export type Equipment = { value: number; code: string; name: string };
export type ShiftCancellationReasonType = { value: number; code: string };
export type Skill = { value: number; code: string; name: string };
export type FeedAbuseType = { value: number; code: string; description?: string | null };
export type PricingType = { value: number; code: string };
/**
 * Has the same shape as `Equipment` and `Skill`, so the compiler accepts one in place of another.
 */
export type EnumEntry = { value: number; code: string; name: string };
