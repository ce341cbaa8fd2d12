/*
 * Starts the sandbox on `PORT`, or on 8080, and prints the address of each app with its people and
 * the password they share.
 */
import { describePeople } from "./seeds/people";
import { serve } from "./server";
import { PASSWORD } from "./world/world";

const people = describePeople();
const list = (app: "workers" | "orgUsers") =>
  people
    .filter((group) => group[app].length > 0)
    .map((group) => `    ${group[app].join(", ")}\n      ${group.reason}`)
    .join("\n");

const port = Number(process.env.PORT ?? 8080);

async function main() {
  const { origin } = await serve(port);
  console.log(`
  Both apps      ${origin}/sandbox

  Worker app     ${origin}/worker/
${list("workers")}

  Business app   ${origin}/business/
${list("orgUsers")}

  Everybody's password is "${PASSWORD}".
`);
}

// A start that fails ends the process with code 1, and a taken port gets a hint instead of the
// bare error.
main().catch((failure) => {
  const isTaken = failure.code === "EADDRINUSE";
  console.error(isTaken ? `Port ${port} is taken. Name another: PORT=8090 npm start` : failure);
  process.exit(1);
});
