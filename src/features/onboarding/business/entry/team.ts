import { colors } from "#/domain/constants/colors";

type Person = { skin: string; shade: string; hair: string; clothes: string };

/** The people on the pictures of the first screen. They work there on every one. */
export const cook: Person = {
  skin: "#EDB894",
  shade: "#D9A07C",
  hair: "#7A4326",
  clothes: "#F4F7F5",
};
export const waiter: Person = {
  skin: "#8A5A3C",
  shade: "#7A4D32",
  hair: "#2A1C16",
  clothes: colors.acai,
};
export const barkeeper: Person = {
  skin: "#CF8E62",
  shade: "#B9794F",
  hair: "#33211B",
  clothes: colors.mint,
};
export type { Person };
