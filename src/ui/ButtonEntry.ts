export { ButtonStyles } from "./buttons/ButtonStyles";
export { KelvoButton as default } from "./buttons/KelvoButton";
