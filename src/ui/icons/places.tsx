/*
 * Draws map pins, a direction arrow and houses. LocationPinIcon and LocationHomeIcon accept a tint
 * and use green when it is missing or empty; the others have fixed colours. HomePin is the
 * elaborate one, with a gradient defined inside the drawing and layers painted from back to front.
 */
import { Circle, Defs, Ellipse, LinearGradient, Path, Stop } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "./Drawing";
import { paint, type Tinted } from "./paint";

export function LocationPinIcon({ tintColor }: Tinted) {
  return (
    <Drawing
      size={[9, 11]}
      d="M4.5 10.5C2.5 8.5.5 6.5 .5 4.5a4 4 0 0 1 8 0c0 2-2 4-4 6z"
      stroke={tintColor || paint.green}
    >
      <Circle cx={4.5} cy={4.5} r={1.25} />
    </Drawing>
  );
}

export function AddressIcon() {
  return (
    <Drawing
      size={[22, 28]}
      d="M11 27C6 21.5 1 16.5 1 11a10 10 0 0 1 20 0c0 5.5-5 10.5-10 16z"
      stroke={paint.green}
      opacity={0.6}
    >
      <Ellipse cx={11} cy={11} rx={3.25} ry={3.75} />
    </Drawing>
  );
}

export function LocationGPSIcon() {
  return <Drawing size={[12, 11]} d="M1 1l10 3.75-4.75 1.5L4.75 10z" stroke={paint.green} />;
}

const house = "M1 5.5l5-4.5 5 4.5M2.5 4.5v5.5h7V4.5M8.75 3V1.25";

/** The black core keeps the thin lines readable in every tint. */
export function LocationHomeIcon({ tintColor }: Tinted) {
  // The tinted stroke is 1.1 wide and the black one 0.3, so 0.4 of tint stays visible on either
  // side. The black must come second or it would be hidden.
  return (
    <Drawing size={[12, 11]}>
      <Path d={house} stroke={tintColor || paint.green} strokeWidth={1.1} />
      <Path d={house} stroke="#000000" strokeWidth={0.3} />
    </Drawing>
  );
}

export function HomePin() {
  // The fill finds the gradient by its id, so both names must match. Its ends are in drawing
  // units: above y 31.04 the pin has the first colour, below 59.42 the last. The even-odd rule
  // cuts the door out of the white house, letting the blue show.
  return (
    <Drawing size={[50, 62]}>
      <Defs>
        <LinearGradient
          id="HomePin"
          gradientUnits="userSpaceOnUse"
          x1={25}
          x2={25}
          y1={31.04}
          y2={59.42}
        >
          <Stop offset={0} stopColor="#3B7ADB" />
          <Stop offset={1} stopColor="#548DE1" />
        </LinearGradient>
      </Defs>
      <Path d="M25 62C21 54 0 44 0 25a25 25 0 0 1 50 0c0 19-21 29-25 37z" fill="url(#HomePin)" />
      <Ellipse cx={25} cy={25.5} rx={22} ry={21.5} stroke={colors.white} strokeWidth={0.5} />
      <Path
        d="M25 13.5L11.5 25.5H15V36.5H35V25.5H38.5L34.5 22V15.5H31V18.8zM22.25 36.5V28.5H27.75V36.5z"
        fill={colors.white}
        fillRule="evenodd"
      />
    </Drawing>
  );
}
