/*
 * Turns the `type` of a payment method into what stands for it: a name, an icon, a detail and a
 * name for reports. The names and icons come from two tables with the same `METHOD_TYPE` keys, so
 * a new kind needs an entry in both.
 */
import type { ReactNode } from "react";
import { METHOD_TYPE } from "#/domain/constants/payments";
import type { PaymentMethod } from "#/domain/records/organization";
import { isProApp } from "#/platform/build/client";
import { strings } from "#/strings/tableB";
import { CardIcon, CheckInfoIcon, DirectDepositIcon } from "#/ui/icons/payments";

type Kind = Pick<PaymentMethod, "type">;

/**
 * Settled once, when the module loads. The same flag picks the card's reported name below, so the
 * two have to change together.
 */
const cardName = isProApp ? strings.debit_card : strings.credit_card;

const kinds: Record<number, { name: string; icon: ReactNode }> = {
  [METHOD_TYPE.BANK_ACCOUNT]: { name: strings.ach_bank_transfer, icon: <DirectDepositIcon /> },
  [METHOD_TYPE.CARD]: { name: cardName, icon: <CardIcon /> },
  [METHOD_TYPE.CHECK]: { name: strings.check, icon: <CheckInfoIcon /> },
};

/**
 * Plain literals and not `strings`, so that a change to the string table leaves them alone.
 */
const reportedNames: Record<number, string> = {
  [METHOD_TYPE.BANK_ACCOUNT]: "ACH Bank Transfer",
  [METHOD_TYPE.CARD]: isProApp ? "Debit Card" : "Credit Card",
  [METHOD_TYPE.CHECK]: "Check",
};

/** Empty for a kind that this version doesn't know. */
export const nameForPaymentMethod = ({ type }: Kind) => kinds[type]?.name ?? "";

/** The same in each language. */
export const reportedNameOf = ({ type }: Kind) => reportedNames[type] ?? "";

/**
 * Undefined for an unknown kind, for which React draws nothing.
 */
export const iconForPaymentMethod = ({ type }: Kind) => kinds[type]?.icon;

/** Tells one method from others of its kind. */
export const detailForPaymentMethod = ({ type, last4 }: Kind & Pick<PaymentMethod, "last4">) =>
  type === METHOD_TYPE.CHECK ? strings.by_mail : `•••• ${last4 ?? ""}`;
