/*
 * Draws three sketches of the app on a phone, for booking, calendar and favourites. Phone supplies
 * the frame and the fading lower end, and each picture passes its screen content as children in
 * the same 264 by 333 coordinates. Line, Tick, Pressed and Portrait are the small parts they
 * share. The people come from the team's records, so they look the same as in the other pictures.
 */
import type { PropsWithChildren } from "react";
import { Circle, Defs, G, LinearGradient, Path, Stop } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "#/ui/icons/Drawing";
import { heart } from "#/ui/icons/shapes";
import { barkeeper, cook, type Person, waiter } from "./team";

/** What the app does for a business, as a phone shows it. Texts are only hinted at. */

type PictureProps = { scale: number };

function Phone({ scale, children }: PropsWithChildren<PictureProps>) {
  // The order makes the effect: disc, frame and screen first, then the content, and the fade over
  // all of it from 303 down. The fade ends in porcelain, which is also the background of the
  // tutorial's pages, so the phone seems to dissolve into the page. The screen reaches from 50 to
  // 214, and content should keep within that.
  return (
    <Drawing size={[264 * scale, 333 * scale]} viewBox="0 0 264 333" aria-hidden>
      <Defs>
        <LinearGradient id="fade" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={colors.porcelain} stopOpacity={0} />
          <Stop offset="1" stopColor={colors.porcelain} />
        </LinearGradient>
      </Defs>
      <Circle cx={132} cy={180} r={126} fill={colors.businessBackgroundGreen} />
      <Path d="M42 333V40a28 28 0 0 1 28-28H194a28 28 0 0 1 28 28V333z" fill={colors.acai} />
      <Path d="M50 333V40a20 20 0 0 1 20-20H194a20 20 0 0 1 20 20V333z" fill={colors.white} />
      <Path d="M104 20h56v3a9 9 0 0 1-9 9h-38a9 9 0 0 1-9-9z" fill={colors.acai} />
      <Line d="M106 50H158" color={colors.chalkboard} />
      {children}
      <Path d="M0 303H264V333H0z" fill="url(#fade)" />
    </Drawing>
  );
}

const Line = ({ d, color = colors.lightGrey }: { d: string; color?: string }) => (
  <Path d={d} stroke={color} strokeWidth={4.5} />
);

/**
 * The point given is near the middle of the tick: it runs from 5 left of x to 6 right of it, and 4
 * above and below y.
 */
const Tick = ({ x, y, color }: { x: number; y: number; color: string }) => (
  <Path d={`M${x - 5} ${y}l4 4 7-8`} stroke={color} strokeWidth={2.25} />
);

/** What has just been pressed, large. */
function Pressed({ y, color, children }: PropsWithChildren<{ y: number; color: string }>) {
  // The white disc is 4 larger than the coloured one and sets it off from what lies beneath. At
  // 207 it deliberately reaches beyond the phone's edge at 222. Children are drawn around 0, 0.
  return (
    <G transform={`translate(207 ${y})`}>
      <Circle r={31} fill={colors.white} />
      <Circle r={27} fill={color} />
      {children}
    </G>
  );
}

function Portrait({ of, x, y, radius }: { of: Person; x: number; y: number; radius: number }) {
  // Drawn for a radius of 14 and scaled from there, so a radius of 22 enlarges everything about
  // 1.57 times. The lower edge of the clothes is an arc of the same radius as the disc, so they
  // end at its rim without clipping.
  return (
    <G transform={`translate(${x} ${y}) scale(${radius / 14})`}>
      <Circle r={14} fill={colors.flan} />
      <Path d="M-10 10a10 8 0 0 1 20 0 14 14 0 0 1-20 0z" fill={of.clothes} />
      <Circle cy={-2} r={6} fill={of.skin} />
      <Path d="M-6.5-2a6.5 6.5 0 0 1 13 0c-3-3-10-3-13 0z" fill={of.hair} />
    </G>
  );
}

/** A chef's hat, a covered tray and a cocktail glass. */
const roles = [
  "M7 14a4.25 4.25 0 0 1-.75-8.25 6 6 0 0 1 11.5 0A4.25 4.25 0 0 1 17 14v6.5H7zM7 17.25h10",
  "M3.5 16.5a8.5 8.5 0 0 1 17 0zM2 19.5h20M12 8V6",
  "M4 5h16l-8 9zM12 14v6.5M8 20.5h8M14 9l4.5-6.5",
];

/** A shift is booked: the role, the days and the hours are chosen. */
export function BookingPicture({ scale }: PictureProps) {
  // The three role tiles are 40 wide and start at 62, 112 and 162, so the last ends at 202, in
  // line with the button below. Moving an icon by 8 and 11 centres its 24 by 24 box in a tile of
  // 40 by 46. The first tile and the ticked circles are the chosen ones.
  return (
    <Phone scale={scale}>
      <Line d="M64 74H96M64 148H90M64 200H100" />
      {roles.map((d, i) => (
        <G key={d} transform={`translate(${62 + i * 50} 84)`}>
          <Path
            d="M6 0H34a6 6 0 0 1 6 6V40a6 6 0 0 1-6 6H6a6 6 0 0 1-6-6V6a6 6 0 0 1 6-6z"
            fill={i === 0 ? colors.basil : colors.porcelain}
          />
          <Path
            d={d}
            transform="translate(8 11)"
            stroke={i === 0 ? colors.white : colors.grey}
            strokeWidth={1.5}
          />
        </G>
      ))}
      {[false, true, true, false, true].map((isChosen, i) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a weekday is its place.
        <G key={i}>
          <Circle
            cx={74 + i * 29}
            cy={170}
            r={12}
            fill={isChosen ? colors.basil : colors.porcelain}
          />
          {isChosen && <Tick x={73 + i * 29} y={170} color={colors.white} />}
        </G>
      ))}
      <Line d="M64 219H200" color={colors.ash} />
      <Line d="M92 219H160" color={colors.mint} />
      <Circle cx={92} cy={219} r={7} fill={colors.basil} />
      <Circle cx={160} cy={219} r={7} fill={colors.basil} />
      <Path d="M62 250H202V284H62z" fill={colors.basil} />
      <Line d="M112 267h40" color={colors.white} />
      <Pressed y={270} color={colors.mango}>
        <Path d="M-11 1l8 8 15-17" stroke={colors.white} strokeWidth={5} />
      </Pressed>
    </Phone>
  );
}

/**
 * The days are numbered by their cell in the grid, not by their date. The month starts in cell 2,
 * so two cells of the first row stay empty.
 */
const FIRST_DAY = 2;
/**
 * Also a cell: the 15th day of this month. In the grid that is column 2 of row 2, at 112, 114.
 */
const TODAY = 16;
const booked = [8, 9, 12, 17, 18, 19, 23, 26];
/**
 * Cells 2 to 31, which fill five rows: 5 days, three times 7, and 4.
 */
const days = Array.from({ length: 30 }, (_, i) => i + FIRST_DAY);

function colorOf(day: number) {
  // Today is checked first, so it would keep its own colour even if it were among the booked days.
  if (day === TODAY) return colors.basil;
  return booked.includes(day) ? colors.mint : colors.greyA;
}

/** A month, and who works today. */
export function CalendarPicture({ scale }: PictureProps) {
  // The remainder by 7 gives the column and the quotient the row, so cell 9 lands at 112, 94. The
  // last row ends at about 162, above the first card at 178. The cards follow every 46, and the
  // third ends at 308, already in the fade. The skin colour serves as key, so no two people here
  // may share one.
  return (
    <Phone scale={scale}>
      <Path d="M74 46l-4 4 4 4M190 46l4 4-4 4" stroke={colors.silver} strokeWidth={2.5} />
      {days.map((day) => (
        <Circle
          key={day}
          cx={72 + (day % 7) * 20}
          cy={74 + Math.floor(day / 7) * 20}
          r={7.5}
          fill={colorOf(day)}
        />
      ))}
      {[waiter, cook, barkeeper].map((person, i) => (
        <G key={person.skin} transform={`translate(62 ${178 + i * 46})`}>
          <Path d="M0 0H140V38H0z" fill={colors.white} stroke={colors.ash} />
          <Path d="M0 0H4V38H0z" fill={colors.basil} />
          <Portrait of={person} x={22} y={19} radius={13} />
          <Line d="M46 14H100" color={colors.grey} />
          <Line d="M46 26H80" />
          <Tick x={126} y={19} color={colors.basil} />
        </G>
      ))}
    </Phone>
  );
}

/** The Pros of earlier shifts. One more becomes a favourite. */
export function FavoritesPicture({ scale }: PictureProps) {
  // The rows lie at 92, 158 and 224. The pressed heart has the height of the third row and covers
  // the small heart there.
  return (
    <Phone scale={scale}>
      {[barkeeper, waiter, cook].map((person, i) => (
        <G key={person.skin} transform={`translate(62 ${92 + i * 66})`}>
          <Portrait of={person} x={22} y={0} radius={22} />
          <Line d="M56-7H104" color={colors.grey} />
          <Line d="M56 7H88" />
          <Path d={heart(130, 6, 6)} fill={colors.pomodoro} />
          <Path d="M0 33H140" stroke={colors.ash} strokeWidth={1.5} />
        </G>
      ))}
      <Pressed y={224} color={colors.pomodoro}>
        <Path d={heart(0, 14, 12)} fill={colors.white} />
      </Pressed>
    </Phone>
  );
}
