/*
 * Draws the reports of one service at a time, with a button for each service found. A report's
 * `message` carries the service as its first word and the kind as its second.
 */
import { ask, button, make, section } from "./dom.js";

let service = "segment";

const serviceOf = ({ message }) => message.split(" ")[0];

/** What analytics, crash reports and session recording would be told. */
export async function reports() {
  const all = await ask("/reports");

  const choose = (name) =>
    button(
      name,
      () => {
        service = name;
        dispatchEvent(new Event("told"));
      },
      name === service,
    );

  const report = ({ at, app, message, data }) => {
    const [, kind] = message.split(" ");
    // Characters 11 to 19 of an ISO time are the clock: `…T09:05:07.123Z` gives `09:05:07`.
    const title = [at.slice(11, 19), app, kind, data.event ?? data.name ?? ""].join("  ");
    return make(
      "details",
      {},
      make("summary", { textContent: title }),
      make("pre", { textContent: JSON.stringify(data, null, 2) }),
    );
  };

  // Segment is the first choice, so it keeps its button even before any report has come.
  const services = [...new Set(["segment", ...all.map(serviceOf)])].sort();
  const shown = all.filter((one) => serviceOf(one) === service).reverse();
  return [make("nav", {}, ...services.map(choose)), section("Newest first", ...shown.map(report))];
}
