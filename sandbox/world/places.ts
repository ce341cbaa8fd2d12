/** What the map service knows: cities, addresses, and businesses, which have a name. */
export type MapPlace = {
  id: string;
  /**
   * Empty or missing for a place that is a whole city.
   */
  street?: string;
  city: string;
  state: string;
  zip: string;
  lat: number;
  lng: number;
  name?: string;
  phone?: string;
};

/**
 * One place a line: street, city, state, zip, latitude, longitude, then perhaps a name and a
 * phone. A city has no street, so its line starts with the comma. No field may contain a comma
 * followed by a space, as the lines are split there. Cities come first, so that `findPlace` falls
 * back to them before a street in the same city.
 */
const known = `
, San Francisco, CA, 94103, 37.7749, -122.4194
, Oakland, CA, 94607, 37.8044, -122.2712
, New York, NY, 10011, 40.7128, -74.0060
, Houston, TX, 77002, 29.7604, -95.3698
12 Valencia St, San Francisco, CA, 94103, 37.7699, -122.4224
88 Valencia St, San Francisco, CA, 94103, 37.7712, -122.4226
2400 Mission St, San Francisco, CA, 94110, 37.7582, -122.4188
4800 3rd St, San Francisco, CA, 94124, 37.7353, -122.3903
500 Broadway, Oakland, CA, 94607, 37.7992, -122.2748
210 W 23rd St, New York, NY, 10011, 40.7445, -73.9959
45 Main St, Brooklyn, NY, 11201, 40.7030, -73.9903
900 Main St, Houston, TX, 77002, 29.7589, -95.3636
1 Pier St, San Francisco, CA, 94111, 37.7983, -122.3970, Pier Nine, (415) 555-0701
77 Grand Ave, Oakland, CA, 94612, 37.8110, -122.2660, Harbor Grill, (510) 555-0702
300 Castro St, San Francisco, CA, 94114, 37.7640, -122.4350, Morning Bell, (415) 555-0703
18 Spring St, New York, NY, 10012, 40.7216, -73.9950, Osteria Lume, (212) 555-0704`;

/**
 * Ids count lines from 1, so 12 Valencia St is "place-5". A line put in the middle renumbers those
 * after it; add new ones at the end.
 */
export const places: MapPlace[] = known
  .trim()
  .split("\n")
  .map((line, index) => {
    const [street, city = "", state = "", zip = "", lat, lng, name, phone] = line.split(", ");
    const point = { lat: Number(lat), lng: Number(lng) };
    return { id: `place-${index + 1}`, street, city, state, zip, ...point, name, phone };
  });

/** Proposed like the others, but the service no longer has their details, or fails to give them. */
export const GONE = "place-gone";
export const FAILING = "place-failing";

const special = { city: "San Francisco", state: "CA", zip: "94107", lat: 37.7697, lng: -122.3933 };
// Added after the numbered ones, so these two don't shift their ids.
places.push(
  { ...special, id: GONE, street: "1 Gone St" },
  { ...special, id: FAILING, street: "1 Failing St" },
);

/**
 * Leaves out what is missing: "Pier Nine, 1 Pier St, San Francisco, CA, USA", but just "Oakland,
 * CA, USA" for a city.
 */
export const titleOf = ({ name, street, city, state }: MapPlace) =>
  [name, street, city, state, "USA"].filter(Boolean).join(", ");

/** A house that isn't in the list lies where its neighbours do. */
export function findPlace(address: string): MapPlace | undefined {
  // Ignores case. Every text contains the empty one, so the first search skips places without a
  // street; otherwise a city would win over the exact house. "9 Hill St, Oakland, CA" matches no
  // street and gets the city of Oakland, "place-2".
  const isIn = (text: string) => address.toLowerCase().includes(text.toLowerCase());
  return (
    places.find(({ street, city }) => street && isIn(street) && isIn(city)) ??
    places.find(({ city, state, zip }) => isIn(zip) || isIn(`${city}, ${state}`))
  );
}
