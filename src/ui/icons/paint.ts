/** Colours that only drawings use. */
export const paint = {
  green: "#16A52F",
  brightGreen: "#00B03D",
  ink: "#393939",
  gold: "#FFB425",
};

/** Icons name the colour that a screen may choose in one of two ways. */
export type Tinted = { tintColor?: string };
export type Coloured = { color?: string };
