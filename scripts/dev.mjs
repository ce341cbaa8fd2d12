import { expo, install, succeeds } from "./steps.mjs";

/** The same with fast refresh: what is saved shows at once, and the forms stay filled in. */
install();
const port = process.env.PORT ?? "8080";
console.log(`\n  Both apps     http://localhost:${port}/sandbox\n`);
succeeds(process.execPath, expo("start", "--port", port), { env: { SANDBOX: "1" } });
