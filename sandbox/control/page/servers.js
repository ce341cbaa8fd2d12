/*
 * Draws a form that sets a fault for a coming request, the faults still waiting, the switches of
 * the experiments and the latest requests. All but the form's choices comes from the root answer.
 */
import { ask, button, make, row, section, tell } from "./dom.js";

/**
 * The place in this list matters: the form sends it as the value of the option, and `onsubmit`
 * looks up the settings by it.
 */
const faults = [
  ["fails with 500", { status: 500 }],
  ["fails with 401", { status: 401 }],
  ["fails with 403", { status: 403 }],
  ["answers 5 s late", { delay: 5000 }],
  ["hangs", { delay: 90_000 }],
  ["is done, but the answer gets lost", { drop: true }],
];

const select = (name, options) =>
  make("select", { name }, ...options.map((text, value) => make("option", { value, text })));

/** What the servers know, and what goes wrong there. */
export async function servers() {
  const { faults: waiting, experiments, requests } = await ask("");

  const methods = ["GET", "POST", "PUT", "PATCH", "DELETE"];
  const path = make("input", { name: "path", value: "me", ariaLabel: "Path" });
  const onsubmit = (event) => {
    // Keeps the browser from submitting the form itself, which would load the page anew.
    event.preventDefault();
    // Both are list positions as strings: "1" and "4" stand for POST and "hangs", which posts
    // `method: "POST"` with `delay: 90000`.
    const { method, what } = Object.fromEntries(new FormData(event.target));
    tell("fault", { method: methods[method], path: path.value, ...faults[what][1] });
  };
  const form = make(
    "form",
    { className: "row", onsubmit },
    select("method", methods),
    path,
    select(
      "what",
      faults.map(([text]) => text),
    ),
    make("button", { textContent: "Set" }),
  );

  const switches = Object.entries(experiments).flatMap(([name, properties]) =>
    Object.entries(properties).map(([property, value]) =>
      row(
        name,
        "",
        button(property, () => tell("experiment", { name, property, value: !value }), value),
      ),
    ),
  );

  // A request without a status has no answer yet and shows a "…".
  const request = ({ at, client, method, path, status }) => {
    const cells = [at.slice(11, 19), client, method, path, status ?? "…"];
    return make("tr", {}, ...cells.map((textContent) => make("td", { textContent })));
  };

  return [
    section(
      "The next request",
      form,
      ...waiting.map(({ method, path, ...what }) => row(`${method} ${path}`, JSON.stringify(what))),
    ),
    section("Experiments", ...switches),
    section("Requests", make("table", {}, ...requests.slice(-30).reverse().map(request))),
  ];
}
