import { METHOD_STATUS, METHOD_TYPE } from "../constants/payments";
import type { PaymentMethod } from "../records/organization";

/** A bank account that was typed in pays for nothing until its two deposits were confirmed. */
export const isUnverified = ({ type, status }: PaymentMethod) =>
  type === METHOD_TYPE.BANK_ACCOUNT && status === METHOD_STATUS.NEW;

/** Whether somebody has to confirm them. Nobody does for an account that is out of use. */
export const isToVerify = (method: PaymentMethod) =>
  method.active !== false && isUnverified(method);
