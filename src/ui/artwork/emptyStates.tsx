/*
 * Builds sketches from a few shared parts: `Sketch` sets the line, which the shapes inside
 * inherit, while `Badge` and `Person` shift the origin to their place. SVG paints in document
 * order, so whatever stands in front has to come later, and hides what is behind it with white.
 * `EmptyStateImages` finds a component by its key; some drawings are exported by name too, or by
 * name alone.
 */
import { Circle, G, Path, type SvgProps } from "react-native-svg";
import { colors } from "#/domain/constants/colors";
import { Drawing } from "../icons/Drawing";

/** What lists show while they are empty. Only what covers something else is filled. */

type SketchProps = SvgProps & { size?: [number, number]; d?: string };

function Sketch({ size = [100, 100], ...props }: SketchProps) {
  // The other properties come last, so a caller can override the colour and width of the line, as
  // well as add a view box.
  return <Drawing size={size} stroke={colors.smoke} strokeWidth={3} {...props} />;
}

type PlaceProps = { x: number; y: number };

/** A round badge over the lower right of a drawing, with a glyph around its centre. */
function Badge({ x, y, d }: PlaceProps & { d: string }) {
  // The white ring reaches 22 from the centre and the outline of the disc 19.5, which leaves a gap
  // of 2.5 to the drawing below. The glyph is drawn around 0,0, the centre after the shift.
  return (
    <G transform={`translate(${x} ${y})`}>
      <Circle r={19} stroke={colors.white} strokeWidth={6} />
      <Circle r={18} fill={colors.white} />
      <Path d={d} />
    </G>
  );
}

/**
 * Two strokes of 16 that cross at the badge's centre.
 */
const plus = "M-8 0H8M0-8V8";

/** Head and shoulders. The white edge leaves a gap to whoever stands behind. */
function Person({ x, y }: PlaceProps) {
  // Drawn twice: first 8 wide in white, then with the inherited line. At a width of 3 that leaves
  // an edge of (8 - 3) / 2 = 2.5.
  const shoulders = "M-20 50V43a20 20 0 0 1 40 0V50z";
  return (
    <G transform={`translate(${x} ${y})`}>
      <Path d={shoulders} stroke={colors.white} strokeWidth={8} />
      <Path d={shoulders} fill={colors.white} />
      <Circle cy={8} r={11} fill={colors.white} />
    </G>
  );
}

/**
 * The one at the left comes second and so stands in front. The badge tells apart the drawings that
 * share this pair.
 */
const twoPeople = (
  <>
    <Person x={62} y={17} />
    <Person x={30} y={24} />
  </>
);

export function TeammatesEmptyState() {
  // The middle person comes after the others to stand in front. The scale applies to the place and
  // the line as well: 44.5 × 1.35 is about 60, halfway between 28 and 92, and 2.2 × 1.35 is about
  // 3, the width of the other lines.
  return (
    <Sketch size={[127, 102]}>
      <Person x={28} y={16} />
      <Person x={92} y={16} />
      <G transform="scale(1.35)" strokeWidth={2.2}>
        <Person x={44.5} y={6} />
      </G>
      <Badge x={104} y={79} d={plus} />
    </Sketch>
  );
}

/** A chef's hat. */
export function SkillsEmptyState() {
  // With its white ring the badge ends at 78 + 22 = 100, right at the edge; further out it would
  // be cut off.
  return (
    <Sketch d="M27 58a19 19 0 0 1-4-37 26 26 0 0 1 50 0 19 19 0 0 1-4 37V88H27zM27 74H69">
      <Badge x={78} y={76} d={plus} />
    </Sketch>
  );
}

/**
 * A briefcase, which also serves `hiringPositionsEmpty`. Nothing is filled, so the line across has
 * to stop at 42 and go on at 58, on both sides of the clasp.
 */
export function ReviewsEmptyState() {
  return (
    <Sketch
      size={[100, 90]}
      d="M34 20V10a6 6 0 0 1 6-6H60a6 6 0 0 1 6 6V20M10 20H90a6 6 0 0 1 6 6V80a6 6 0 0 1-6 6H10a6 6 0 0 1-6-6V26a6 6 0 0 1 6-6zM4 48H42M58 48H96M42 42H58V56H42z"
    />
  );
}

/**
 * An hourglass, which also serves `hiringInterviewsPastEmpty`.
 */
export function PastGigsEmptyState() {
  return (
    <Sketch
      size={[84, 100]}
      d="M16 14V24C16 42 68 58 68 76V86M68 14V24C68 42 16 58 16 76V86M8 4H76V14H8zM8 86H76V96H8zM26 24C27 29 30 32 34 35M26 76C27 71 30 68 34 65"
    />
  );
}

export function ChatEmptyState() {
  return (
    <Sketch d="M4 6H96M12 6H32V36H12zM40 6H60V30H40zM68 6H88V36H68zM18 16H26M18 24H26M46 14H54M46 21H54M74 16H82M74 24H82M26 80a24 24 0 0 1 48 0zM50 56V50M45 50H55M36 74a14 14 0 0 1 8-8M20 88H80V80H20zM4 96H96M16 62L10 58M24 52L20 46M76 52L80 46M84 62L90 58" />
  );
}

function ChatsDrawing() {
  // The second bubble is filled, so it hides the corner of the first one where they overlap. In
  // the other order the lines would cross.
  return (
    <Sketch>
      <Path d="M42 10H86a8 8 0 0 1 8 8V46a8 8 0 0 1-8 8H82V66L68 54H42a8 8 0 0 1-8-8V18a8 8 0 0 1 8-8z" />
      <Path
        fill={colors.white}
        d="M14 34H58a8 8 0 0 1 8 8V68a8 8 0 0 1-8 8H32L18 90V76H14a8 8 0 0 1-8-8V42a8 8 0 0 1 8-8zM20 49H52M20 61H42"
      />
    </Sketch>
  );
}

function ChatSearchDrawing() {
  return (
    <Sketch d="M14 12H80a8 8 0 0 1 8 8V58a8 8 0 0 1-8 8H38L22 82V66H14a8 8 0 0 1-8-8V20a8 8 0 0 1 8-8zM22 32H72M22 46H56">
      <Badge x={76} y={76} d="M3.5 3.5L9 9M-8-2a6.5 6.5 0 0 0 13 0 6.5 6.5 0 0 0-13 0z" />
    </Sketch>
  );
}

function InvitationsDrawing() {
  return (
    <Sketch d="M12 18H84a6 6 0 0 1 6 6V68a6 6 0 0 1-6 6H12a6 6 0 0 1-6-6V24a6 6 0 0 1 6-6zM8 22L48 50 88 22">
      <Badge x={78} y={74} d={plus} />
    </Sketch>
  );
}

function SuggestionsDrawing() {
  return (
    <Sketch>
      {twoPeople}
      <Badge x={74} y={73} d="M0-10Q1.5-1.5 10 0 1.5 1.5 0 10-1.5 1.5-10 0-1.5-1.5 0-10z" />
    </Sketch>
  );
}

/**
 * The circle of the badge is the face of a clock, and the glyph adds the two hands.
 */
function EarlierColleaguesDrawing() {
  return (
    <Sketch>
      {twoPeople}
      <Badge x={74} y={73} d="M0-9V1L7 5" />
    </Sketch>
  );
}

function PresentColleaguesDrawing() {
  return (
    <Sketch>
      {twoPeople}
      <Badge x={74} y={73} d="M0 11C-5 6-8 2-8-2A8 8 0 0 1 8-2C8 2 5 6 0 11zM0-2V-1.9" />
    </Sketch>
  );
}

function NobodyFoundDrawing() {
  // The handle begins at 68,68, where the lens ends on the diagonal: 43 + 36 × 0.707 is about
  // 68.5.
  return (
    <Sketch d="M68 68L92 92">
      <Circle cx={43} cy={43} r={36} />
      <Path d="M23 63V62a20 20 0 0 1 40 0V63" />
      <Circle cx={43} cy={28} r={10} />
    </Sketch>
  );
}

function InterviewsDrawing() {
  return (
    <Sketch d="M14 16H82a6 6 0 0 1 6 6V80a6 6 0 0 1-6 6H14a6 6 0 0 1-6-6V22a6 6 0 0 1 6-6zM8 36H88M28 8V22M48 8V22M68 8V22M22 50H34M22 64H34M46 50H58">
      <Badge
        x={76}
        y={76}
        d="M-8-8H8a2 2 0 0 1 2 2V3a2 2 0 0 1-2 2H0L-5 9V5H-8a2 2 0 0 1-2-2V-6a2 2 0 0 1 2-2z"
      />
    </Sketch>
  );
}

/** A dish under its cover. */
function OffersDrawing() {
  return (
    <Sketch d="M14 70a36 36 0 0 1 72 0zM50 34V28M26 60a24 24 0 0 1 14-14M6 70H94L88 80H12z">
      <Circle cx={50} cy={23} r={5} />
    </Sketch>
  );
}

function OnboardingDrawing({ size }: Pick<SketchProps, "size" | "color">) {
  // The coordinates are made for 100 by 100, and the fixed view box scales them to another `size`.
  // If that is undefined, the default of `Sketch` applies.
  return (
    <Sketch
      size={size}
      viewBox="0 0 100 100"
      d="M20 14H76a6 6 0 0 1 6 6V86a6 6 0 0 1-6 6H20a6 6 0 0 1-6-6V20a6 6 0 0 1 6-6zM36 8H60V20H36zM26 38L30 42 37 34M46 38H70M26 56L30 60 37 52M46 56H62M26 74H36"
    >
      <Badge x={78} y={76} d="M-8 8L-6 1 4-9 9-4-1 6z" />
    </Sketch>
  );
}

/** By the key that a list gives. */
export const EmptyStateImages = {
  chatEmpty: ChatsDrawing,
  chatNoSearchResults: ChatSearchDrawing,
  connectionInvitationsEmpty: InvitationsDrawing,
  connectionSuggestionsEmpty: SuggestionsDrawing,
  gigConnectionsPreviousEmpty: EarlierColleaguesDrawing,
  gigConnectionsCurrentEmpty: PresentColleaguesDrawing,
  connectionSearchNoResultsEmpty: NobodyFoundDrawing,
  hiringPositionsEmpty: ReviewsEmptyState,
  hiringInterviewsEmpty: InterviewsDrawing,
  hiringInterviewsPastEmpty: PastGigsEmptyState,
  offersEmpty: OffersDrawing,
  gigOnboardingEmpty: OnboardingDrawing,
};

/**
 * Follows the table, so a new entry there is a valid key at once, and a removed one fails to
 * compile where it's still used.
 */
export type EmptyStateImageKey = keyof typeof EmptyStateImages;
