/**
 * Draws SVG pictures as strings, with nothing random in them: the same arguments give the same
 * picture. Colours come from these fixed lists by a remainder, so any whole number from 0 up finds
 * an entry. `portrait` varies with an id, `logo` with a name, and `dish` with its size and turn.
 */
const backgrounds = ["#A9DAD0", "#FDF1DC", "#E2EDFA", "#FBE0E2"];
const shirts = ["#11813E", "#37394D", "#4A90E2", "#E53D48", "#F5A623"];
const skins = ["#F2CDB0", "#8D5A3B", "#D9A278", "#5E3A26", "#B97B50", "#F7DCC6"];
const hairs = ["#2B211C", "#6B4328", "#111111", "#C58B45", "#8A8A8A"];

/** Short, to the shoulders, and tied up. */
const cuts = [
  "M27 44c-4-22 8-30 23-30s27 8 23 30c-3-12-9-17-23-17s-20 5-23 17z",
  "M24 70c-3-30 2-56 26-56s29 26 26 56c-9-2-5-30-10-40-10 4-22 4-32 0-5 10-1 38-10 40z",
  "M50 2a9 9 0 0 1 6 15c13 3 20 13 17 27-6-9-13-15-23-15s-17 6-23 15c-3-14 4-24 17-27a9 9 0 0 1 6-15z",
];

/** The same person always looks the same. */
export function portrait(id: number): string {
  // Different steps keep shirt and hair, which have five colours each, from changing together. Id
  // 203 gets shirt 203 % 5 = 3, hair 101 % 5 = 1 and cut 40 % 3 = 1. Looks repeat after 60 ids.
  const pick = (from: string[], step: number) => from[Math.floor(id / step) % from.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 100 100">
  <path fill="${pick(backgrounds, 1)}" d="M0 0h100v100H0z"/>
  <path fill="${pick(shirts, 1)}" d="M12 100c0-20 14-27 38-27s38 7 38 27z"/>
  <path fill="${pick(skins, 1)}" d="M42 60h16v14c0 9-16 9-16 0z"/>
  <ellipse fill="${pick(skins, 1)}" cx="50" cy="44" rx="20" ry="24"/>
  <path fill="${pick(hairs, 2)}" d="${pick(cuts, 5)}"/>
  <path fill="none" stroke="#1B1B1B" stroke-width="2" stroke-linecap="round"
    d="M42 44v2M58 44v2M43 56q7 6 14 0"/>
</svg>`;
}

/** The initials of a business on a plate. */
export function logo(name: string): string {
  // "Hollis-Bakery" becomes "HB". Dropping all other characters also keeps an ampersand, for one,
  // out of the SVG.
  const initials = name
    .split("-")
    .map((word) => word.charAt(0).toUpperCase())
    .join("")
    .replace(/[^A-Z0-9]/g, "");
  const color = shirts[name.length % shirts.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 100 100">
  <path fill="${color}" d="M0 0h100v100H0z"/>
  <circle fill="none" stroke="#FFFFFF" stroke-width="3" cx="50" cy="50" r="38"/>
  <text fill="#FFFFFF" font-family="Georgia, serif" font-size="34" text-anchor="middle" x="50" y="62">${initials}</text>
</svg>`;
}

/** A photo of food, in any size. Each turn has other colours. */
export function dish(width: number, height: number, turn: number): string {
  const [x, y, radius] = [width / 2, height / 2, Math.min(width, height) / 2.6];
  // Steps 1 and 3 never meet in a list of five, so the two pieces on the plate differ in colour.
  const pick = (from: string[], step: number) => from[(turn + step) % from.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
  <path fill="${pick(backgrounds, 0)}" d="M0 0h${width}v${height}H0z"/>
  <circle fill="#FFFFFF" cx="${x}" cy="${y}" r="${radius}"/>
  <circle fill="${pick(shirts, 1)}" cx="${x - radius / 4}" cy="${y}" r="${radius / 3}"/>
  <circle fill="${pick(shirts, 3)}" cx="${x + radius / 3}" cy="${y - radius / 6}" r="${radius / 4}"/>
</svg>`;
}
