import type { ReactNode } from "react";
import type { TransferMethodBody } from "#/domain/records/organization";

/** What each form of a payment method takes. It keeps what was typed until it closes. */
export type PayoutFormProps = {
  /** Above the fields, for example the `MethodChooser`. */
  header?: ReactNode;
  isSubmitting: boolean;
  onCreateMethod: (body: TransferMethodBody) => void;
};
