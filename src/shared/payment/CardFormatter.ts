import { number as check } from "card-validator";

/** A card as it is typed. */
export type CardForm = {
  number: string;
  expiryMonth: string;
  expiryYear: string;
  cvc: string;
  name: string;
};

export const emptyCard: CardForm = {
  number: "",
  expiryMonth: "",
  expiryYear: "",
  cvc: "",
  name: "",
};

/** For numbers of which no brand is known yet. */
const anyCard = { gaps: [4, 8, 12], lengths: [16], code: { size: 3 } };

export const removeNonNumber = (text: string | null | undefined) => (text ?? "").replace(/\D/g, "");
export const removeLeadingSpaces = (text: string | null | undefined) => (text ?? "").trimStart();
export const isValidCardnumber = (text: string) => check(removeNonNumber(text)).isValid;

/** Brings the whole form into shape, since the brand decides how long the number and the code are. */
export function formatValues({ number, expiryMonth, expiryYear, cvc, name }: CardForm): CardForm {
  const { gaps, lengths, code } = check(removeNonNumber(number)).card ?? anyCard;
  const digits = removeNonNumber(number).slice(0, Math.max(...lengths));
  const ends = [...gaps, digits.length];
  const groups = ends.map((end, i) => digits.slice(ends[i - 1] ?? 0, end));
  return {
    number: groups.filter(Boolean).join(" "),
    expiryMonth: removeNonNumber(expiryMonth)
      .slice(0, 2)
      .replace(/^[2-9]$/, "0$&"),
    // A phone that fills it in writes the century, too.
    expiryYear: removeNonNumber(expiryYear)
      .replace(/^20(?=\d\d$)/, "")
      .slice(0, 2),
    cvc: removeNonNumber(cvc).slice(0, code.size),
    name: removeLeadingSpaces(name),
  };
}

export const isComplete = ({ number, expiryMonth, expiryYear, cvc, name }: CardForm) =>
  name !== "" &&
  expiryMonth !== "" &&
  expiryYear.length === 2 &&
  isValidCardnumber(number) &&
  cvc.length >= 3;
