/*
 * Draws what can reach the chosen app from outside: notifications, links, messages, permissions
 * and the place of the phone. The choice of app lives in this module, because the tab is built
 * anew for each draw. Buttons either pass an event to the running app or load it again with the
 * event in its address.
 */
import { ask, button, row, section, start, tell } from "./dom.js";

let app = "worker";

/**
 * Nothing changes on the server here, so the event is sent by hand to bring the redraw at once.
 */
const choose = (chosen) => () => {
  app = chosen;
  dispatchEvent(new Event("told"));
};

const happen = (name, event) => () => tell("device", { app, name, event });
const startWith = (name, value) => () =>
  start(app, `/${app}/?${name}=${encodeURIComponent(value)}`);

/** What reaches an app from outside. */
export async function phones() {
  const [{ notices, links, places }, messages, { lat, lng }, permissions] = await Promise.all([
    ask(`/outside/${app}`),
    ask("/messages"),
    ask("/location"),
    ask("/permissions"),
  ]);

  const notice = ({ name, text, data }) =>
    row(
      name,
      text,
      button("Send", happen("push", { text, data })),
      button("Tap", happen("tap", { data })),
      button("Start with it", startWith("push", JSON.stringify(data))),
    );
  const message = ({ to, text, link }) => {
    // A message names the app its link belongs to, which need not be the chosen one.
    const open = () => tell("device", { app: link.app, name: "url", event: { url: link.url } });
    return row(text, to, ...(link ? [button("Open its link", open)] : []));
  };
  const link = (url) => {
    const [key, query = ""] = url.split("/").at(-1).split("?");
    const open = button("Open", happen("url", { url }));
    return row(key, query, open, button("Start with it", startWith("link", url)));
  };
  // A place shows as pressed only when both coordinates equal those of the phone exactly.
  const place = ({ name, ...point }) =>
    button(name, () => tell("move", point), point.lat === lat && point.lng === lng);
  const allow = ([permission, isAllowed]) =>
    button(permission, () => tell("allow", { permission, isAllowed: !isAllowed }), isAllowed);

  return [
    section(
      "App",
      button("Worker", choose("worker"), app === "worker"),
      " ",
      button("Business", choose("business"), app === "business"),
    ),
    ...(messages.length > 0
      ? [section("Texts and emails", ...messages.slice(-5).reverse().map(message))]
      : []),
    section("Notifications", ...notices.map(notice)),
    section("Links", ...links.map(link)),
    section(
      "Phone",
      row("Lets the apps use", "", ...Object.entries(permissions).map(allow)),
      row("Is at", "", ...places.map(place)),
    ),
  ];
}
