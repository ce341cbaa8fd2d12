/**
 * Builds the elements of the control page and carries its requests to the server. `make` sets DOM
 * properties, not attributes, hence `className` and `textContent`. The path for `ask` is empty or
 * begins with a slash, while the path for `tell` has none.
 */
export function make(tag, properties, ...children) {
  const element = Object.assign(document.createElement(tag), properties);
  element.append(...children);
  return element;
}

/** One that can be on or off shows which. */
export const button = (textContent, onclick, isOn) =>
  make("button", { type: "button", textContent, onclick, ariaPressed: isOn ?? null });

/** A line with a name, a remark and buttons. */
export const row = (name, remark, ...buttons) =>
  make("div", { className: "row" }, make("b", {}, name, make("small", {}, remark)), ...buttons);

export const section = (title, ...children) =>
  make("section", {}, make("h2", { textContent: title }), ...children);

export const ask = async (path) => (await fetch(`/control${path}`)).json();

/**
 * The event goes out only after the answer, so a redraw on it reads the state after the change.
 */
export async function tell(path, body) {
  const headers = { "Content-Type": "application/json" };
  await fetch(`/control/${path}`, { method: "POST", headers, body: JSON.stringify(body) });
  dispatchEvent(new Event("told"));
}

/** Starts an app anew. */
export function start(app, address = `/${app}/`) {
  document.getElementById(app).src = address;
}

export const signIn = (app, email) =>
  start(app, `/control/sign-in?email=${encodeURIComponent(email)}`);
