import type { ReactNode } from "react";
import type { PayoutType } from "#/navigation/routes";
import { strings } from "#/strings/tableB";
import { CardIcon, CheckInfoIcon, DirectDepositIcon } from "#/ui/icons/payments";

type Kind = { type: PayoutType; name: string; icon: ReactNode };

/** How a worker can be paid. The names have two lines where there is room. */
export const payoutKinds: Kind[] = [
  { type: "Debit Card", name: strings.debit_card, icon: <CardIcon /> },
  { type: "Direct Deposit", name: strings.direct_deposit, icon: <DirectDepositIcon /> },
  { type: "Check", name: strings.check_by_mail, icon: <CheckInfoIcon /> },
];
