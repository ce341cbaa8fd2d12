import { METHOD_STATUS, METHOD_TYPE } from "../constants/payments";
import type { PaymentMethod } from "../records/organization";

/** A bank account that was typed in pays for nothing until its two deposits were confirmed. */
export const isUnverified = ({ type, status, active }: PaymentMethod) =>
  type === METHOD_TYPE.BANK_ACCOUNT && status === METHOD_STATUS.NEW && active !== false;
