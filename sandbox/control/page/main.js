import { ask, button, signIn, start, tell } from "./dom.js";
import * as features from "./features.js";
import { people } from "./people.js";
import { phones } from "./phones.js";
import { reports } from "./reports.js";
import { servers } from "./servers.js";

const tabs = { People: people, ...features, Phones: phones, Servers: servers, Reports: reports };
let open = "People";
let drawn = "";

/** Replaces what is shown only when it has changed, so that no click, focus or open line gets lost. */
async function draw() {
  const asked = open;
  const parts = await tabs[asked]();
  const now = parts.map(({ outerHTML }) => outerHTML).join("");
  const tab = document.getElementById("tab");
  const isInUse =
    tab.contains(document.activeElement) && document.activeElement.matches("input, select");
  if (asked !== open || now === drawn || isInUse || tab.querySelector("details[open]")) return;
  drawn = now;
  tab.replaceChildren(...parts);
}

function drawTabs() {
  const choose = (name) => () => {
    open = name;
    drawn = "";
    document.getElementById("tab").replaceChildren();
    drawTabs();
    draw();
  };
  const buttons = Object.keys(tabs).map((name) => button(name, choose(name), name === open));
  document.getElementById("tabs").replaceChildren(...buttons);
}

for (const home of document.querySelectorAll(".home")) {
  const { app } = home.dataset;
  home.onclick = () => tell("device", { app, name: "appState", event: { state: "background" } });
}

// The first visit after a start finds both apps signed in. Afterwards they are as they were left.
const { startedAt } = await ask("");
if (localStorage.getItem("sandbox:visited") === startedAt) {
  start("worker");
  start("business");
} else {
  localStorage.setItem("sandbox:visited", startedAt);
  signIn("worker", "ana@example.com");
  signIn("business", "dana@example.com");
}

drawTabs();
draw();
addEventListener("told", draw);
setInterval(draw, 2000);
