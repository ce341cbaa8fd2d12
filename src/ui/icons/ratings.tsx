/*
 * Draws stars and hearts for ratings and favourites from the shared shape functions, which get
 * different numbers for each box size. A star whose flag is missing is painted grey, like one set
 * to false.
 */
import { colors } from "#/domain/constants/colors";
import { Drawing } from "./Drawing";
import { paint, type Tinted } from "./paint";
import { heart, star } from "./shapes";

type StarProps = { stared?: boolean };

export function StarIcon({ stared }: StarProps) {
  return <Drawing size={[20, 20]} d={star(10, 11, 10.5)} fill={stared ? paint.gold : "#DBDBDB"} />;
}

export function BigStarIcon({ stared }: StarProps) {
  return (
    <Drawing size={[44, 44]} d={star(22.02, 22.02, 22)} fill={stared ? paint.gold : "#A8A8A8"} />
  );
}

export function WhiteStarIcon() {
  return <Drawing size={[31.58, 31.58]} d={star(15.79, 17.37, 16.6)} fill={colors.white} />;
}

export function ReviewsIcon({ tintColor }: Tinted) {
  return (
    <Drawing
      size={[25, 25]}
      d={star(12.5, 13.5, 11)}
      stroke={tintColor || colors.chalkboard}
      strokeWidth={1.5}
    />
  );
}

/**
 * Built once when the module loads. LikeIcon and UnLikeIcon share it, so the outline and the
 * filled heart match.
 */
const wide = heart(12.5, 22, 8.7);

export function LikeIcon({ tintColor }: Tinted) {
  return (
    <Drawing size={[25, 25]} d={wide} stroke={tintColor || colors.chalkboard} strokeOpacity={0.6} />
  );
}

type UnLikeProps = Tinted & { scale?: number };

/** The filled heart: pressing it takes the favourite away. */
export function UnLikeIcon({ tintColor, scale }: UnLikeProps) {
  // The icon stays 25 by 25 and the view box changes instead. A scale of 0.5 gives a box of 50, so
  // the heart appears at half size towards the top left. Missing or 0 counts as 1.
  const size = 25 / (scale || 1);
  return (
    <Drawing
      size={[25, 25]}
      viewBox={`0 0 ${size} ${size}`}
      d={wide}
      fill={tintColor || paint.brightGreen}
    />
  );
}

export function FavoriteIcon() {
  return <Drawing size={[11, 11]} d={heart(5.5, 10.4, 4.45)} fill="#E73244" />;
}
