import { serve } from "./server";
import { createPeople, PASSWORD } from "./world/people";

const emails = (people: { email: string }[]) => people.map(({ email }) => email).join(", ");

async function main() {
  const { origin } = await serve(Number(process.env.PORT ?? 8080));
  const { workers, orgUsers } = createPeople(Date.now());
  console.log(`
  Both apps      ${origin}/sandbox
  Worker app     ${origin}/worker/     ${emails(workers)}
  Business app   ${origin}/business/   ${emails(orgUsers)}

  Everybody's password is "${PASSWORD}".
`);
}

main();
