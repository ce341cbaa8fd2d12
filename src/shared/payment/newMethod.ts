import type { PaymentMethod, TransferMethodBody } from "#/domain/records/organization";
import type { Normalized, Table } from "#/state/schemas/normalize";

type Answer = Normalized<{ methods: Table<PaymentMethod> }, unknown>;

/** The methods in an answer, be it the list or a new one. */
export const methodsIn = ({ entities }: Answer) => Object.values(entities.methods ?? {});

/** Whether this is the method that was typed. */
export const isMethodOf =
  (body: TransferMethodBody) =>
  ({ type, last4 }: PaymentMethod) => {
    if (type !== body.type) return false;
    if (body.type === 300 || !last4) return true;
    return (body.type === 200 ? body.cardNumber : body.accountNumber).endsWith(last4);
  };
