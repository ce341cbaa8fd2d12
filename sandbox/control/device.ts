import type { IncomingMessage } from "node:http";
import { Router } from "express";
import type { WebSocket } from "ws";

/** Where the worker's phone begins: in the middle of San Francisco. */
export const DOWNTOWN = { lat: 37.7749, lng: -122.4194 };

const contact = (id: number, givenName: string, familyName: string, ...numbers: string[]) => ({
  id: String(id),
  givenName,
  familyName,
  phones: numbers.map((number) => ({ label: "mobile", number })),
  emails: [{ label: "home", address: `${givenName.toLowerCase()}@example.com` }],
});

/** The first is on Kelvo too. */
const someContacts = [
  contact(1, "Cleo", "Marsh", "(415) 555-0103"),
  contact(2, "Gus", "Hart", "(415) 555-0161", "(415) 555-0162"),
  contact(3, "Nora", "Vance", "415 555 0163"),
  contact(4, "Omar", "", "(415) 555-0164"),
];

/** Passes on what happens to the phones that the browsers simulate. */
export function device() {
  const router = Router();
  const phones = new Map<WebSocket, string | null>();
  let contacts = someContacts;
  const position = { ...DOWNTOWN };
  /** What the user has allowed the apps. */
  const permissions: Record<string, boolean> = {
    location: true,
    camera: true,
    photos: true,
    contacts: true,
  };

  /** Each app in a browser listens here. */
  function socket(phone: WebSocket, { url = "" }: IncomingMessage) {
    phones.set(phone, new URL(url, "ws://localhost").searchParams.get("app"));
    phone.on("close", () => phones.delete(phone));
    // It may have moved since the app has asked.
    phone.send(JSON.stringify({ name: "position", event: position }));
  }

  function happen(app: string, name: string, event: object) {
    const listening = [...phones.keys()].filter((phone) => phones.get(phone) === app);
    for (const phone of listening) phone.send(JSON.stringify({ name, event }));
    return listening.length;
  }

  router.post("/device", (request, response) => {
    const { app, name, event } = request.body;
    response.json({ listening: happen(app, name, event) });
  });

  router.get("/contacts", (_request, response) => {
    response.json(contacts);
  });

  /** Fills the address book of the phones. */
  router.post("/contacts", (request, response) => {
    contacts = request.body;
    response.json({});
  });

  router.get("/location", (_request, response) => {
    response.json({ status: permissions.location ? "granted" : "denied", ...position });
  });

  router.post("/move", (request, response) => {
    const { lat, lng } = request.body;
    Object.assign(position, { lat, lng });
    happen("worker", "position", { lat, lng });
    response.json({});
  });

  router.get("/permissions", (_request, response) => {
    response.json(permissions);
  });

  /** The user gives or takes a permission in the phone's settings, and comes back. */
  router.post("/allow", (request, response) => {
    const { permission, isAllowed } = request.body;
    permissions[permission] = isAllowed;
    for (const app of ["worker", "business"]) {
      for (const state of ["background", "active"]) happen(app, "appState", { state });
    }
    response.json({});
  });

  return { router, socket };
}
