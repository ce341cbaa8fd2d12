import { colors } from "#/domain/constants/colors";

/** The colours as the newer screens name them. Only their shade is another one. */
export const Palette = {
  Basil: colors.basil,
  Mint: colors.mint,
  Pomodoro: colors.pomodoro,
  Spritz: colors.spritz,
  Plum: colors.plum,
  Lavender: colors.lavender,
  Mango: colors.mango,
  Flan: colors.flan,
  Acai: colors.acai,
  Chalkboard: colors.chalkboard,
  Steel: colors.steel,
  Smoke: colors.smoke,
  Ash: colors.ash,
  Porcelain: colors.porcelain,
  Salt: colors.salt,
  Cucumber: "#F7FCF9",
  QvBgGreen: "#EBF9F0",
  Shade: "#DFDFE2",
} as const;
