import { settings } from "../build/configuration";
import type { Point } from "./point";

/** A place that the search proposes for a typed text. */
export type Prediction = {
  place_id: string;
  description: string;
  terms?: { value: string }[];
};

/** All that is known of a place. */
export type Place = Partial<Prediction> & {
  place_id: string;
  name?: string;
  formatted_phone_number?: string;
  formatted_address?: string;
  geometry?: { location: Point };
  address_components?: { long_name: string; short_name: string; types: string[] }[];
};

export type Query = Record<string, string | string[] | undefined>;

const ANSWER_WITHIN_MS = 20_000;

/** The places that fit a text, or null when no answer came. */
export async function findPlaces(input: string, query: Query): Promise<Prediction[] | null> {
  const answer = await ask<{ predictions?: Prediction[] }>("place/autocomplete", {
    input,
    ...query,
  });
  return answer?.predictions ?? null;
}

/** The details of a proposed place, or null when the service can't give them. */
export async function getPlace({ place_id }: Prediction, { key, language }: Query) {
  const answer = await ask<{ result?: Place }>("place/details", {
    key,
    placeid: place_id,
    language,
  });
  return answer?.result ?? null;
}

/** Where an address lies. Empty when it is unknown, null when no answer came. */
export async function geocodeWithGoogle(address: string, key?: string): Promise<Point[] | null> {
  const answer = await ask<{ results?: { geometry: { location: Point } }[] }>("geocode", {
    address,
    key,
  });
  return answer && (answer.results ?? []).map(({ geometry }) => geometry.location);
}

/** The way by car, and how long it takes. Null when nobody knows. */
export async function getDirections(origin: Point, destination: Point, key?: string) {
  const answer = await ask<{
    routes?: {
      legs?: { duration?: { text?: string } }[];
      overview_polyline?: { points?: string };
    }[];
  }>("directions", { origin: asText(origin), destination: asText(destination), key });
  const route = answer?.routes?.[0];
  return (
    route && {
      duration: route.legs?.[0]?.duration?.text ?? "",
      polyline: route.overview_polyline?.points ?? "",
    }
  );
}

/** How long it takes by bus and train, or on foot. Null when nobody knows. */
export async function getTravelTime(
  origin: Point,
  destination: Point,
  mode: "transit" | "walking",
  key?: string,
) {
  const answer = await ask<{
    rows?: { elements?: { status: string; duration?: { text: string; value: number } }[] }[];
  }>("distancematrix", {
    origins: asText(origin),
    destinations: asText(destination),
    mode,
    key,
    index: "1",
  });
  const element = answer?.rows?.[0]?.elements?.[0];
  return (element?.status === "OK" && element.duration) || null;
}

const asText = ({ lat, lng }: Point) => `${lat},${lng}`;

async function ask<Answer>(service: string, query: Query) {
  try {
    const response = await fetch(
      `${settings.GOOGLE_MAPS_URL}maps/api/${service}/json?${encode(query)}`,
      { credentials: "omit", signal: AbortSignal.timeout(ANSWER_WITHIN_MS) },
    );
    if (response.status !== 200) return null;
    const answer = (await response.json()) as Answer & { status?: string };
    // A refusal comes as 200, too.
    return ["OK", "ZERO_RESULTS"].includes(answer.status ?? "") ? answer : null;
  } catch {
    return null;
  }
}

/** A list is written as `type[0]=a&type[1]=b`. */
const encode = (query: Query) =>
  Object.entries(query)
    .flatMap(([name, value]) =>
      Array.isArray(value)
        ? value.map((item, index) => [`${name}[${index}]`, item])
        : value === undefined
          ? []
          : [[name, value]],
    )
    .map((pair) => pair.map((part) => encodeURIComponent(part ?? "")).join("="))
    .join("&");
