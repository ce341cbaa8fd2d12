/*
 * Maps a button's keyword to the component that draws its glyph. The functions below are hoisted
 * declarations, which is why the table can name them before they appear. They share one contract:
 * an optional colour, replaced by a green when it is missing or empty. A new keyword needs a table
 * entry and a component with that same contract.
 */
import { Circle, Path } from "react-native-svg";
import { Drawing } from "../Drawing";
import { type Coloured, paint } from "../paint";
import { pencil } from "../shapes";

/** The glyphs of the framed buttons, by their keyword. Frame and label are the button's. */
export const RoundRectIcons = {
  add: AddRoundRectButton,
  edit: EditRoundRectButton,
  reference: ReferenceRoundRectButton,
  contact: ContactRoundRectButton,
  message: MessageRoundRectButton,
};

function AddRoundRectButton({ color }: Coloured) {
  return (
    <Drawing size={[11, 10]} d="M5.5 1v8M1.5 5h8" stroke={color || paint.green} strokeWidth={2} />
  );
}

/**
 * The pencil is drawn on a 20-unit grid, so this view box halves it to 10. Its fallback green is a
 * literal, not paint.green.
 */
function EditRoundRectButton({ color }: Coloured) {
  return <Drawing size={[10, 10]} viewBox="0 0 20 20" d={pencil} fill={color || "#00B03C"} />;
}

function ReferenceRoundRectButton({ color }: Coloured) {
  return (
    <Drawing
      size={[16, 16]}
      d="M6 15.5v-1.5a4.75 4.75 0 0 1 9.5 0v1.5z"
      stroke={color || paint.green}
    >
      <Circle cx={10.75} cy={5} r={2.75} />
      <Path d="M3 5v4.5M.75 7.25h4.5" strokeWidth={1.5} />
    </Drawing>
  );
}

function MessageRoundRectButton({ color }: Coloured) {
  return (
    <Drawing
      size={[17, 14]}
      d="M8.5.75c4.3 0 7.75 2.4 7.75 5.4s-3.45 5.4-7.75 5.4c-.9 0-1.8-.1-2.6-.3L2.5 13l.65-3C1.65 9 .75 7.7.75 6.15c0-3 3.45-5.4 7.75-5.4z"
      stroke={color || paint.green}
      strokeWidth={1.5}
    />
  );
}

/**
 * The two short tabs start at x 14.5, the page's right edge, and the shoulders are centred on x
 * 7.75, under the head.
 */
function ContactRoundRectButton({ color }: Coloured) {
  return (
    <Drawing
      size={[17, 18]}
      d="M1 1h11.5a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2H1zM14.5 6.5h1.5M14.5 11.5h1.5M4 13.5a3.75 3.75 0 0 1 7.5 0z"
      stroke={color || paint.green}
      strokeLinecap="square"
    >
      <Circle cx={7.75} cy={6.5} r={2} />
    </Drawing>
  );
}
