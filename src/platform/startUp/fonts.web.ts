import { fontFiles } from "./fontFiles";

const style = document.createElement("style");
style.textContent = Object.entries(fontFiles)
  .map(([family, file]) => `@font-face{font-family:"${family}";src:url(${file});font-display:swap}`)
  .join("");
document.head.append(style);

/** A browser draws texts at once and changes their font when it comes. */
export const useFonts = () => true;
