import { createWorld } from "./seeds/createWorld";
import { serve } from "./server";
import { PASSWORD } from "./world/world";

const emails = (people: { email: string }[]) => people.map(({ email }) => email).join(", ");

const port = Number(process.env.PORT ?? 8080);

async function main() {
  const { origin } = await serve(port);
  const { workers, orgUsers } = createWorld();
  console.log(`
  Both apps      ${origin}/sandbox
  Worker app     ${origin}/worker/     ${emails(workers)}
  Business app   ${origin}/business/   ${emails(orgUsers)}

  Everybody's password is "${PASSWORD}".
`);
}

main().catch((failure) => {
  const isTaken = failure.code === "EADDRINUSE";
  console.error(isTaken ? `Port ${port} is taken. Name another: PORT=8090 npm start` : failure);
  process.exit(1);
});
