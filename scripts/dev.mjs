import { expo, install, succeeds } from "./steps.mjs";

/** The same with fast refresh: what is saved shows at once, and the forms stay filled in. */
install();
const port = process.env.PORT ?? "8080";
console.log(`\n  Both apps     http://localhost:${port}/sandbox\n`);
const reach = process.env.SERVER_URL ? "lan" : "localhost";
succeeds(process.execPath, expo("start", "--port", port, "--host", reach), {
  env: { SANDBOX: "1" },
});
